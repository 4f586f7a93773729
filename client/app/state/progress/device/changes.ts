import type { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

/** What has changed since everything was written. */
const changedIds = new Set<string>();
/** The statistics as they were then, field by field: some of their lists grow for years. */
let writtenFields: Record<string, string> = {};

/** To be called when everything has been written, or read. */
export function startCountingChanges(stats: StoredRecord | null | undefined): void {
  changedIds.clear();
  writtenFields = Object.fromEntries(
    Object.entries(stats ?? {}).map(([field, value]) => [field, JSON.stringify(value)]),
  );
}

export function noteAsChanged(ids: (string | null)[]): void {
  for (const id of ids) if (id) changedIds.add(id);
}

export const getChangedIds = () => [...changedIds];

export function getChangedFields({ objectType, ...fields }: Stats): object {
  const changed = Object.entries(fields).filter(
    ([field, value]) => JSON.stringify(value) !== writtenFields[field],
  );
  return { ...Object.fromEntries(changed), objectType };
}
