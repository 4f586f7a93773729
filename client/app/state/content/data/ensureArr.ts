/** Returns a list as it is, one value as a list, and undefined as an empty list. */
export function ensureArr<Value>(value: Value | Value[] | null | undefined): Value[] {
  if (!value) return [];
  return Array.isArray(value) ? value : [value];
}
