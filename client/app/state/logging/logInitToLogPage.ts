import { logToLogPage } from '@/state/core/logToLogPage';

const startedAt = Date.now();
let previousAt = startedAt;

export function msSinceStart(): number {
  return Date.now() - startedAt;
}

/** The timed log of the start-up: each entry tells how long after the start and after the previous entry it came. */
export function logInitToLogPage(
  categoryLevels: string[],
  comment: string,
  params?: Record<string, unknown>,
): void {
  const now = Date.now();
  logToLogPage({
    categoryLevels: ['Init', ...categoryLevels],
    comment,
    params: { ...params, msSinceStart: now - startedAt, msSincePrev: now - previousAt },
  });
  previousAt = now;
}
