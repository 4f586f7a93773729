/** The same with keys like "lesson_id" in place of "lessonId", also in records inside. Lists stay as they are. */
export function convertToSnakeCase<Value>(value: Value): Value {
  if (!isRecord(value)) return value;
  const entries = Object.entries(value).map(([key, inner]) => [toSnakeCase(key), convertToSnakeCase(inner)]);
  return Object.fromEntries(entries);
}

export function toSnakeCase(key: string): string {
  return key.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date);
}
