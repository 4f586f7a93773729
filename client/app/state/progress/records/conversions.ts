import { build } from '@/platform/device/build';
import { TaskResponse } from '@/state/tasks/TaskResponse';
import { ensureDateClass } from '@/state/time/time';
import { FlashCardResponse, InstructionCompletion } from './completions';
import type { StoredRecord } from './storedRecord';

// biome-ignore lint/suspicious/noExplicitAny: every class checks by itself what it is built from
type RecordClass<Item> = new (stored: any) => Item;

/** Classes by `objectType`, for lists with several kinds of records. */
const classesByObjectType = new Map<unknown, RecordClass<unknown>>([
  ['TaskResponse', TaskResponse],
  ['InstructionCompletion', InstructionCompletion],
  ['FlashCardResponse', FlashCardResponse],
]);

/** Converts stored records to objects of a class. Skips and reports records that can't be read. */
export function ensureObjectClass<Item>(list: unknown[], itemClass?: RecordClass<Item>): Item[];
export function ensureObjectClass<Item>(
  value: unknown,
  itemClass?: RecordClass<Item>,
): Item | null | undefined;
export function ensureObjectClass(value: unknown, itemClass?: RecordClass<unknown>): unknown {
  if (value === null || value === undefined) return value;
  if (!Array.isArray(value)) return restore(value, itemClass);
  if (value.length === 0 || isRestored(value[0], itemClass)) return value;
  return value.map((item) => restore(item, itemClass)).filter((item) => item !== undefined);
}

function restore(value: unknown, itemClass?: RecordClass<unknown>): unknown {
  if (isRestored(value, itemClass)) return value;
  try {
    if (!value && itemClass) report('ensureObjectClass, !element');
    const classToUse = getClass(value, itemClass);
    if (!classToUse) throw new Error('afbabbeabc');
    return new classToUse(value);
  } catch (error) {
    if (build.isDev) throw error;
    console.log('Could not be restored', value, itemClass);
    reportLocal('ensureObjectClass', error);
    return undefined;
  }
}

function isRestored(value: unknown, itemClass?: RecordClass<unknown>): boolean {
  const classToUse = getClass(value, itemClass);
  return classToUse !== undefined && value instanceof classToUse;
}

function getClass(value: unknown, itemClass?: RecordClass<unknown>): RecordClass<unknown> | undefined {
  return classesByObjectType.get((value as StoredRecord | null)?.objectType) ?? itemClass;
}

/** Like `ensureObjectClass`, but treats anything other than a list as an empty one. */
export function restoreList<Item>(stored: unknown, itemClass?: RecordClass<Item>): Item[] {
  return ensureObjectClass(Array.isArray(stored) ? stored : [], itemClass);
}

/** Converts the values of a map in place. */
export function ensureClassOfKeyedObjects<Item>(
  map: Record<string, unknown> | null | undefined,
  itemClass: RecordClass<Item>,
): Record<string, Item> | null | undefined {
  if (!map) return map as null | undefined;
  if (!itemClass) throw new Error('6cdcc91c13');
  for (const [key, value] of Object.entries(map)) {
    try {
      if (!value) throw new Error('fb8a079fd4');
      map[key] = new itemClass(value);
    } catch (error) {
      reportLocal('ensureClassOfKeyedObjects', error);
      delete map[key];
    }
  }
  return map as Record<string, Item>;
}

/** Converts stored times to dates and drops invalid ones. */
export function ensureTimes(list: unknown): Date[] {
  return ensureDateClass(Array.isArray(list) ? list : []).filter((time) => !Number.isNaN(time.getTime()));
}

/** Parses whole numbers. */
export function ensureInt(list: unknown[]): number[];
export function ensureInt(value: unknown): number | undefined;
export function ensureInt(value: unknown): number | number[] | undefined {
  if (Array.isArray(value)) return value.map(toInt);
  return value === null || value === undefined ? undefined : toInt(value);
}

function toInt(value: unknown): number {
  return typeof value === 'number' ? value : Number.parseInt(String(value), 10);
}

export function makeArrIfString<Value>(value: Value): Value | string[] {
  return typeof value === 'string' ? [value] : value;
}

export function getIfInPast(time: Date): boolean {
  if (!time) throw new Error('716967c661');
  return time.getTime() < Date.now();
}
