import { logToLogPage } from '@/state/core/logToLogPage';

const startedAt = Date.now();
let previousAt = startedAt;

export function msSinceStart(): number {
  return Date.now() - startedAt;
}

/** Logs a step of the start-up, with the time since launch and since the previous entry. */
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
