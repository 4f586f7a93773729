import { copyPlain } from '@/state/basics/copyPlain';
import { KnownFields } from '@/state/progress/records/KnownFields';
import type { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

/** The server's copy of the statistics, as this run knows it. What it has need not be sent again. */
const fields = new KnownFields();
let version: string | null = null;
/** Whether this device has all that stands there. */
let isMerged = false;

/** From, and to: the server names each state anew. */
export type VersionStep = [before: string, after: string];

/** Under this name the server need not send its copy again. */
export const getMergedVersion = () => (isMerged ? version : null);

/** To be called with what has come from the server, before it is merged. */
export function setServerStats(record: StoredRecord): void {
  clearServerStats();
  // Without it, nobody could tell whether another device was there
  if (!record.statsVersion) return;
  fields.set(record);
  version = record.statsVersion;
  isMerged = true;
}

export function clearServerStats(): void {
  fields.set({});
  version = null;
  isMerged = false;
}

/** Nobody would miss that the server never heard of the pages they looked at last. */
const FIELDS_TO_MISS = [
  'numberOfPoints',
  'lessonCompletionHistoriesById',
  'repSessionCompletions',
  'daysUserVisitedApp',
  'collectionFaves',
];

export function getIfServerLacksMuch(stats: Stats): boolean {
  const unsent = fields.leaveOut(stats);
  return FIELDS_TO_MISS.some((field) => field in unsent);
}

interface SentStats {
  record: StoredRecord;
  /** Gives whether the server has all of the statistics now. */
  hear: (steps: VersionStep[]) => boolean;
}

export function startSendingStats(stats: Stats): SentStats {
  const isWhole = version === null;
  // The learner goes on while it is sent
  const record = copyPlain(fields.leaveOut(stats));
  return {
    record,
    hear(steps) {
      const isSame = steps.every(([before], index) => before === (steps[index - 1]?.[1] ?? version));
      // Another device was there, or the server has gone back to an older copy
      if (!isSame) clearServerStats();
      if (!isSame && !isWhole) return false;
      fields.add(record);
      version = steps.at(-1)![1];
      return true;
    },
  };
}
