import { hideIfPrivate } from '@/state/logging/redactSecrets';

export type Field = [name: string, value: unknown];

/** Returns the fields of a record, the entries of a map or the description of an error, with secrets redacted. */
export function getFields(record: object): Field[] {
  const fields: Field[] = Object.keys(record).map((name) => [name, readField(record, name)]);
  if (record instanceof Map) for (const [key, value] of record) fields.push([toName(key), value]);
  if (record instanceof Error) fields.unshift(['message', record.message], ['stack', record.stack]);
  return fields.map(([name, value]) => [name, hideIfPrivate(name, value)]);
}

/** Catches errors, because getters can throw. */
function readField(record: object, name: string): unknown {
  try {
    return record[name as never];
  } catch (error) {
    return `(not readable: ${error})`;
  }
}

function toName(key: unknown): string {
  const { id } = (key ?? {}) as { id?: unknown };
  return String(typeof key === 'object' && id ? id : key);
}
