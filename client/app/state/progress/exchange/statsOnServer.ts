import { copyPlain } from '@/state/basics/copyPlain';
import { KnownFields } from '@/state/progress/records/KnownFields';
import type { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

/** The fields of the statistics that the server has, as far as known since launch. They needn't be sent. */
const fields = new KnownFields();
let version: string | null = null;
/** Whether this device has merged all of them. */
let isMerged = false;

/** The versions of the server's copy before and after a push. */
export type VersionStep = [before: string, after: string];

/** Returns the version that this device has merged: the server needn't send it again. */
export const getMergedVersion = () => (isMerged ? version : null);

/** Stores what the server has. Must run before the record is merged. */
export function setServerStats(record: StoredRecord): void {
  clearServerStats();
  // Without a version, changes by other devices can't be noticed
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

/** Fields whose unsent changes are worth a warning at log-out. */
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
  /** Handles the reply. Returns whether the server has all statistics now. */
  hear: (steps: VersionStep[]) => boolean;
}

export function startSendingStats(stats: Stats): SentStats {
  const isWhole = version === null;
  // Copied, because the statistics change while they are sent
  const record = copyPlain(fields.leaveOut(stats));
  return {
    record,
    hear(steps) {
      const isSame = steps.every(([before], index) => before === (steps[index - 1]?.[1] ?? version));
      // Another device has pushed, or the server has restored a backup
      if (!isSame) clearServerStats();
      if (!isSame && !isWhole) return false;
      fields.add(record);
      version = steps.at(-1)![1];
      return true;
    },
  };
}
