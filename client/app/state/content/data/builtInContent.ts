import { jsonFiles } from '@/platform/storage/jsonFile';
import type { ContentData, ContentTables } from './contentRecords';
import { contentStamps, joinContentTables } from './joinContentTables';

let joined: ContentData | undefined;
/** The modules after the first one, once they have come. */
let rest: Partial<ContentTables> | undefined;

function load(): ContentData {
  joined ??= joinContentTables(readTables());
  return joined;
}

/** The handle of the file, which is not read for it. */
const getRestOfCourse = (): unknown => require('@/content/.cache/rest.course');

/**
 * The tables that `npm run make:course` makes. On devices, those of the first module come with the program and are all
 * there is until `fetchRestOfCourse` has brought the others.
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

/** Records that were there stay the same records. */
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

/** The course that came with the app. Its tables are read when one of them is first asked for. */
export const builtInContent = Object.defineProperties(
  { ...contentStamps },
  Object.fromEntries(tableNames.map((name) => [name, { get: () => load()[name], enumerable: true }])),
) as ContentData;
