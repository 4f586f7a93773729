/** Plain data with unknown fields. */
// biome-ignore lint/suspicious/noExplicitAny: open by design
export type UnknownRecord = Record<string, any>;

export function isRecord(value: unknown): value is UnknownRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
