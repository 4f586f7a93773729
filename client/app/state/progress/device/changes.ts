import { KnownFields } from '@/state/progress/records/KnownFields';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

/** Ids of the objects changed since everything was last written. */
const changedIds = new Set<string>();
/** The statistics as last written. */
export const writtenStats = new KnownFields();

/** Resets the changes after everything was written or read. */
export function resetChanges(stats: StoredRecord | null | undefined): void {
  changedIds.clear();
  writtenStats.set(stats ?? {});
}

export function markChanged(ids: string[]): void {
  for (const id of ids) changedIds.add(id);
}

export const getChangedIds = () => [...changedIds];
