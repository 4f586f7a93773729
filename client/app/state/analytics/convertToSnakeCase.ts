import { isRecord } from '@/state/basics/isRecord';

/** The same with keys like "lesson_id" in place of "lessonId", also in records inside. Lists stay as they are. */
export function convertToSnakeCase<Value>(value: Value): Value {
  if (!isRecord(value) || value instanceof Date) return value;
  const entries = Object.entries(value).map(([key, inner]) => [toSnakeCase(key), convertToSnakeCase(inner)]);
  return Object.fromEntries(entries);
}

export function toSnakeCase(key: string): string {
  return key.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
}
