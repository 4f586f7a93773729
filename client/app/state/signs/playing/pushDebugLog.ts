import { gState } from '@/state/core/gState';

const LONGEST_AGE_MS = 2000;
const MOST_ENTRIES = 20;

/** Adds a note to the next error report, if that follows at once. */
export function pushDebugLog(label: string, content: unknown): void {
  try {
    const ms = Date.now();
    const recent = (gState.debugLog ?? []).filter((entry) => ms - entry.ms <= LONGEST_AGE_MS);
    gState.debugLog = [...recent, { ms, label, content }].slice(-MOST_ENTRIES);
  } catch (error) {
    console.error(error);
  }
}
