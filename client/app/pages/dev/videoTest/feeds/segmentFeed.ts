import { gState } from '@/state/core/gState';
import type { LogPageEntry } from '@/state/core/logToLogPage';

const start = 0;

const getLog = () => (gState.loggingLog ?? []) as LogPageEntry[];

/** Returns the log entries about analytics. */
export function getSegmentFeed(): LogPageEntry[] {
  return getLog()
    .slice(start)
    .filter(({ categoryLevels }) => categoryLevels?.[0] === 'Segment');
}
