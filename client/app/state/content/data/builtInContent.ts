import { jsonFiles } from '@/platform/storage/jsonFile';
import type { ContentData, ContentTables } from './contentRecords';
import { contentStamps, joinContentTables } from './joinContentTables';

let joined: ContentData | undefined;
/** The modules after the first one, once they are loaded. */
let rest: Partial<ContentTables> | undefined;

function load(): ContentData {
  joined ??= joinContentTables(readTables());
  return joined;
}

/** Returns the bundler's handle of the file, without reading it. */
const getRestOfCourse = (): unknown => require('@/content/.cache/rest.course');

/**
 * Returns the tables made by `npm run make:course`. On devices, those of the first module are part of the program,
 * and the others are missing until `fetchRestOfCourse` has loaded them.
 */
export function readTables(): ContentTables {
  const first: ContentTables = require('@/content/.cache/first.json');
  rest ??= jsonFiles.readNow(getRestOfCourse()) as typeof rest;
  if (!rest) return first;
  const names = Object.keys(first) as (keyof ContentTables)[];
  const entries = names.map((name) => [name, rest![name] ? { ...first[name], ...rest![name] } : first[name]]);
  return Object.fromEntries(entries);
}

export function getIfCourseIsWhole(): boolean {
  load();
  return rest !== undefined;
}

/** Loads the other modules. Existing records stay the same objects. */
export async function fetchRestOfCourse(): Promise<void> {
  rest = (await jsonFiles.read(getRestOfCourse())) as typeof rest;
  joined = undefined;
}

const tableNames = [
  'lessons',
  'LUs',
  'modules',
  'nonSignLUs',
  'sourceVidCategories',
  'collections',
  'tasksAndInfoScreens',
  'oldLuIds',
  'videoIdSizings',
  'glossAlts',
  'alike',
] as const;

/** The course that comes with the app. Its tables are read when one of them is first needed. */
export const builtInContent = Object.defineProperties(
  { ...contentStamps },
  Object.fromEntries(tableNames.map((name) => [name, { get: () => load()[name], enumerable: true }])),
) as ContentData;
