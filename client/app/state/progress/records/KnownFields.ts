import type { StoredRecord } from './storedRecord';

/** Remembers which fields of a record were sent or stored, because some lists grow for years. */
export class KnownFields {
  private texts: Record<string, string | undefined> = {};

  /** Replaces all known fields. */
  set(record: object): void {
    this.texts = {};
    this.add(record);
  }

  add(record: object): void {
    for (const [field, value] of Object.entries(record)) this.texts[field] = JSON.stringify(value);
  }

  /** Returns the record without fields that are known and unchanged. */
  leaveOut({ objectType, ...fields }: StoredRecord): StoredRecord {
    const changed = Object.entries(fields).filter(
      ([field, value]) => JSON.stringify(value) !== this.texts[field],
    );
    return { ...Object.fromEntries(changed), objectType };
  }
}
