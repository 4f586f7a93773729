/** A field that holds one value, a list or nothing, as a list. A list comes back itself. */
export function ensureArr<Value>(value: Value | Value[] | null | undefined): Value[] {
  if (!value) return [];
  return Array.isArray(value) ? value : [value];
}
