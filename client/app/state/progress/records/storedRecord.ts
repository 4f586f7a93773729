/** A record as it comes from the store, from the server or from an older app. The class that is built from it checks it. */
// biome-ignore lint/suspicious/noExplicitAny: open by design
export type StoredRecord = Record<string, any>;

export function isRecord(value: unknown): value is StoredRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
