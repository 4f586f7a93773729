import { KnownFields } from '@/state/progress/records/KnownFields';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

/** What has changed since everything was written. */
const changedIds = new Set<string>();
/** The statistics as they were then. */
export const writtenStats = new KnownFields();

/** To be called when everything has been written, or read. */
export function startCountingChanges(stats: StoredRecord | null | undefined): void {
  changedIds.clear();
  writtenStats.set(stats ?? {});
}

export function noteAsChanged(ids: string[]): void {
  for (const id of ids) changedIds.add(id);
}

export const getChangedIds = () => [...changedIds];
