import type { StoredRecord } from './storedRecord';

/** What somebody else has of a record, field by field: some lists in the statistics grow for years. */
export class KnownFields {
  private texts: Record<string, string | undefined> = {};

  /** In place of everything that was known. */
  set(record: object): void {
    this.texts = {};
    this.add(record);
  }

  add(record: object): void {
    for (const [field, value] of Object.entries(record)) this.texts[field] = JSON.stringify(value);
  }

  /** The record without the fields that are known as they are now. */
  leaveOut({ objectType, ...fields }: StoredRecord): StoredRecord {
    const changed = Object.entries(fields).filter(
      ([field, value]) => JSON.stringify(value) !== this.texts[field],
    );
    return { ...Object.fromEntries(changed), objectType };
  }
}
