type Fields = Record<string, unknown>;

const isRecordLike = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Returns the sort key of a value: simple values first, nested ones last. */
function getRank(value: unknown): number {
  if (typeof value === 'boolean') return 1;
  if (typeof value === 'string') return 2;
  if (value instanceof Date) return 3;
  if (typeof value === 'number') return 4;
  if (value === null) return 9;
  if (value === undefined) return 10;
  if (Array.isArray(value)) return getRankOfList(value);
  return isRecordLike(value) ? getRankOfRecord(value) : 11;
}

function getRankOfList(list: unknown[]): number {
  if (list.length === 0) return 7;
  return list.every((member) => typeof member === 'string') ? 5 : 11;
}

function getRankOfRecord(record: Fields): number {
  const values = Object.values(record);
  if (values.length === 0) return 8;
  return values.some(isRecordLike) ? 11 : 6;
}

function getStringifiedLength(value: unknown): number {
  if (typeof value === 'string') return value.length;
  try {
    return JSON.stringify(value)?.length ?? 0;
  } catch {
    return getTextLength(value);
  }
}

function getTextLength(value: unknown): number {
  try {
    return String(value).length;
  } catch {
    return 0;
  }
}

/** Returns the names of a record's fields, sorted by type and length of their values. */
export function getSortedKeys(record: unknown): string[] {
  if (!isRecordLike(record) || Array.isArray(record)) return [];
  return Object.entries(record)
    .map(([name, value]) => ({
      name,
      rank: getRank(value),
      length: name.length + getStringifiedLength(value),
    }))
    .sort((a, b) => a.rank - b.rank || a.length - b.length || a.name.localeCompare(b.name))
    .map(({ name }) => name);
}

/** Returns a deep copy with the fields of all records in that order. */
export function getSortedProperties(value: unknown, copies = new Map<object, unknown>()): unknown {
  if (!isRecordLike(value) || value instanceof Date || value instanceof Set) return value;
  if (copies.has(value)) return copies.get(value);
  // Stored before its members are copied, so that cycles end
  const copy: unknown[] | Fields = Array.isArray(value) ? [] : {};
  copies.set(value, copy);
  if (Array.isArray(copy)) {
    for (const member of value as unknown as unknown[]) copy.push(getSortedProperties(member, copies));
  } else for (const name of getSortedKeys(value)) copy[name] = getSortedProperties(value[name], copies);
  return copy;
}
