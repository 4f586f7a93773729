import { isRecord } from '@/state/basics/isRecord';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

/** Options and results of a merge. */
export interface Merge {
  /** Set when this copy lacked something that the other one had. */
  localWasBehind?: boolean;
  serverWasBehind?: boolean;
  /** Keeps the local one of two values that can't be merged, because the local copy is the later one. */
  localIsNewer?: boolean;
}

/** Returns whether a value is missing. 0, false and an empty text count as missing, an empty list doesn't. */
export function isMissing(value: unknown): boolean {
  return !value;
}

/** Returns an own property only: ids come from outside, and may be "constructor". */
export function getOwn(record: StoredRecord, key: string): unknown {
  return Object.hasOwn(record, key) ? record[key] : undefined;
}

export function getKeysOfBoth(local: StoredRecord, server: StoredRecord): string[] {
  const keys = new Set([...Object.keys(local), ...Object.keys(server)]);
  keys.delete('__proto__');
  return [...keys];
}

export function noteMissing(local: unknown, server: unknown, merge: Merge): void {
  if (isMissing(local) && !isMissing(server)) merge.localWasBehind = true;
  if (isMissing(server) && !isMissing(local)) merge.serverWasBehind = true;
}

/** Notes which copy is behind, and returns the value of the other one. */
function takeHigher<Value>(local: Value, server: Value, difference: number, merge: Merge): Value {
  if (difference > 0) merge.serverWasBehind = true;
  if (difference < 0) merge.localWasBehind = true;
  return difference < 0 ? server : local;
}

/** Keeps the local value if the merge rule throws. */
export function localOnError<Value>(ruleName: string, local: Value, rule: () => Value): Value {
  try {
    return rule();
  } catch (error) {
    report(ruleName, error);
    return local;
  }
}

function getMs(time: unknown, errorCode: string): number {
  const ms = time instanceof Date ? time.getTime() : typeof time === 'string' ? Date.parse(time) : Number.NaN;
  if (Number.isNaN(ms)) throw new Error(errorCode);
  return ms;
}

// Single values

export function preserveHighestNumber<Value>(local: Value, server: Value, merge: Merge = {}): Value {
  noteMissing(local, server, merge);
  if (isMissing(server)) return local;
  if (isMissing(local) || (typeof server === 'number' && Number.isNaN(Number(local)))) return server;
  return localOnError('preserveHighestNumber', local, () => {
    if (local > server) return takeHigher(local, server, 1, merge);
    if (local < server) return takeHigher(local, server, -1, merge);
    if (local >= server) return local;
    throw new Error('5f873ec52e');
  });
}

export function preserveLatestDate<Value>(local: Value, server: Value, merge: Merge = {}): Value {
  noteMissing(local, server, merge);
  if (isMissing(server)) return local;
  if (isMissing(local)) return server;
  return localOnError('preserveLatestDate', local, () =>
    takeHigher(local, server, getMs(local, 'a5ea13d9b8') - getMs(server, '7e4ba78389'), merge),
  );
}

/** Returns the later of two times in epoch milliseconds. */
export function preserveLatestTimestamp<Value>(local: Value, server: Value, merge: Merge = {}): Value {
  noteMissing(local, server, merge);
  if (isMissing(server)) return local;
  if (isMissing(local)) return server;
  return localOnError('preserveLatestTimestamp', local, () => {
    if (typeof local !== 'number') throw new Error('luhTimestampLocal');
    if (typeof server !== 'number') throw new Error('luhTimestampServer');
    return takeHigher<Value>(local, server, local - server, merge);
  });
}

export function preserveLongestArr<Item>(local: Item[], server: Item[], merge: Merge = {}): Item[] {
  noteMissing(local, server, merge);
  if (isMissing(local)) return server;
  if (isMissing(server)) return local;
  return localOnError('preserveLongestArr', local, () => {
    const difference = local.length - server.length;
    if (Number.isNaN(difference)) throw new Error('b204da661c');
    return takeHigher(local, server, difference, merge);
  });
}

// Lists

/** Returns the key that identifies an entry in both copies. */
export function getKey(element: unknown): string | number {
  if (typeof element === 'string' || typeof element === 'number') return element;
  if (element instanceof Date) return element.getTime();
  if (isRecord(element)) {
    const { objectType, when, id } = element;
    if (objectType === 'TaskResponse') return getMs(when, 'bfcb28d14d');
    if (objectType === 'InstructionCompletion') return getMs(when, 'a68b4f53cd');
    if (objectType === 'FlashCardResponse') return getMs(when, '876b264439');
    if (objectType === 'LessonInfoScreenCompletion') return getMs(when, 'No time of an info screen');
    if (objectType === 'AppInstance') {
      if (!id) throw new Error('5cbe4c02c6');
      return id;
    }
    // Two finishes within a second are one event that was stored twice
    if (when) return Math.floor(getMs(when, 'mergeLocalAndServerArr, getKey(), when') / 1000);
  }
  reportLocal('No key to merge by', element);
  throw new Error('mergeLocalAndServerArr, getKey(), else');
}

/** Returns the key of a practice session: its start, or the end of an older session without one. */
export function getRepKey({ whenStarted, whenCompleted }: StoredRecord): string | number {
  if (whenStarted !== null && whenStarted !== undefined) return toMs(whenStarted);
  return whenCompleted ? `wc_${toMs(whenCompleted)}` : `unknown_${Math.random()}`;
}

export function toMs(time: unknown): number {
  return typeof time === 'string' ? Date.parse(time) : Number(time);
}

function getTimeOfElement(element: unknown): number {
  if (typeof element === 'number') return 0;
  const time =
    isRecord(element) && !(element instanceof Date) ? (element.when ?? element.whenStarted) : element;
  return toMs(time) || 0;
}

/** Sorts times and dated records, oldest first. Other items keep their order. */
function sortByTime<Item>(list: Item[]): Item[] {
  return list.sort((a, b) => getTimeOfElement(a) - getTimeOfElement(b));
}

/** Returns all items of both lists. `choose` picks a copy of items in both. */
function unite<Item>(
  local: Item[],
  server: Item[],
  getKeyOfItem: (item: Item) => string | number,
  choose: (local: Item, server: Item) => Item,
  merge: Merge,
): Item[] {
  const ofLocal = new Map(local.map((item) => [String(getKeyOfItem(item)), item]));
  const ofServer = new Map(server.map((item) => [String(getKeyOfItem(item)), item]));
  const united = new Map(ofLocal);
  for (const [key, item] of ofServer) {
    const own = ofLocal.get(key);
    united.set(key, own === undefined ? item : choose(own, item));
  }
  if (united.size > ofLocal.size) merge.localWasBehind = true;
  if (united.size > ofServer.size) merge.serverWasBehind = true;
  return sortByTime([...united.values()]);
}

export function mergeLocalAndServerArr<Item>(local: Item[], server: Item[], merge: Merge = {}): Item[] {
  noteMissing(local, server, merge);
  return localOnError('mergeLocalAndServerArr', local, () => {
    if (isMissing(local) && isMissing(server)) throw new Error('32d72a1db0');
    if (isMissing(local)) return server;
    if (isMissing(server)) return local;
    return unite(local, server, getKey, (_own, item) => item, merge);
  });
}

export function mergeRepSessions(
  local: StoredRecord[],
  server: StoredRecord[],
  merge: Merge,
): StoredRecord[] {
  return localOnError('mergeRepSessions', local, () =>
    dropRepeatedSessions(unite(local ?? [], server ?? [], getRepKey, (own) => own, merge)),
  );
}

/** Drops sessions from the server's daily backup, which have only an end, if there is a full record. */
function dropRepeatedSessions(sessions: StoredRecord[]): StoredRecord[] {
  const isFull = ({ whenStarted, whenCompleted }: StoredRecord) => toMs(whenStarted) !== toMs(whenCompleted);
  const endsOfFullSessions = new Set(sessions.filter(isFull).map(({ whenCompleted }) => toMs(whenCompleted)));
  return sessions.filter(
    (session) => isFull(session) || !endsOfFullSessions.has(toMs(session.whenCompleted)),
  );
}

/** Merges records of devices in place, because `gState.appInstance` refers to one. */
export function mergeDevices(local: StoredRecord[], server: StoredRecord[], merge: Merge): StoredRecord[] {
  return localOnError('mergeDevices', local, () =>
    unite(local ?? [], server ?? [], getKey, mergeDevice, merge),
  );
}

/** Prefers the later copy, because only the device itself changes its record. */
function mergeDevice(local: StoredRecord, server: StoredRecord): StoredRecord {
  const daysOfActivity = mergeDaysUserVisited(local.daysOfActivity, server.daysOfActivity);
  const serverIsLater = toMs(server.lastClientUpdate ?? 0) > toMs(local.lastClientUpdate ?? 0);
  for (const key of getKeysOfBoth({}, server)) {
    if (serverIsLater || isMissing(getOwn(local, key))) local[key] = server[key];
  }
  return Object.assign(local, { daysOfActivity });
}

/** Sorts the list in place, oldest first. */
export function getSortedDateArr<Time>(times: Time[]): Time[] {
  return times.sort((a, b) => toMs(a) - toMs(b));
}

/** Returns the earliest visit of each UTC day. */
export function mergeDaysUserVisited<Time>(
  local: Time[] | undefined,
  server: Time[] | undefined,
  merge: Merge = {},
): Time[] {
  return localOnError('mergeDaysUserVisited', local ?? [], () => {
    const getDay = (time: Time) => new Date(toMs(time)).toISOString().slice(0, 10);
    const visits = getSortedDateArr([...(local ?? []), ...(server ?? [])]);
    const days = new Map<string, Time>();
    for (const visit of visits) if (!days.has(getDay(visit))) days.set(getDay(visit), visit);
    if (days.size > new Set(local?.map(getDay)).size) merge.localWasBehind = true;
    if (days.size > new Set(server?.map(getDay)).size) merge.serverWasBehind = true;
    return [...days.values()];
  });
}
