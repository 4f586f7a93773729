import type { ContentTables, LessonId, LuId, LuRecord } from '@/state/content/data/contentRecords';

const lessonTables = ['normalLessons', 'conversationLessons', 'staticLessons', 'chatLessons'] as const;
/** The tables from which the tasks of normal lessons are created. */
export const materialTables = [
  'generatedTaskMaterial',
  'handcraftedTaskOverrides',
  'ottelQuestionTasks',
  'customQuestionTasks',
  'lessonInfoScreenRecords',
] as const;
const tablesByLesson = [...lessonTables, ...materialTables];

/** The second part: signs, modules and lessons to merge into the first one. */
type RestOfCourse = Pick<ContentTables, 'LUs' | 'modules' | 'collections' | (typeof tablesByLesson)[number]>;

/** Splits the tables into the first module, which is part of the program, and the rest. */
export function splitTables(tables: ContentTables): { first: ContentTables; rest: RestOfCourse } {
  const [[firstId, firstModule]] = Object.entries(tables.modules) as [
    [string, ContentTables['modules'][string]],
  ];
  const { [firstId]: _, ...otherModules } = tables.modules;
  const first: ContentTables = { ...tables, modules: { [firstId]: firstModule }, collections: {}, LUs: {} };
  const rest = { LUs: {}, modules: otherModules, collections: tables.collections } as RestOfCourse;
  for (const name of tablesByLesson) {
    const isInFirst = ([id]: [LessonId, unknown]) => firstModule.lessons.includes(id);
    const entries = Object.entries(tables[name] as Record<LessonId, never>);
    first[name] = Object.fromEntries(entries.filter(isInFirst));
    rest[name] = Object.fromEntries(entries.filter((entry) => !isInFirst(entry)));
  }
  const idsInFirst = findNamedSigns(pickLessons(first), tables.LUs);
  for (const [id, record] of Object.entries(tables.LUs)) (idsInFirst.has(id) ? first : rest).LUs[id] = record;
  return { first, rest };
}

const pickLessons = (tables: ContentTables) => tablesByLesson.map((name) => tables[name]);

/** Returns all signs that the lessons refer to by id or video, and the signs that those refer to. */
function findNamedSigns(lessons: unknown, LUs: Record<LuId, LuRecord>): Set<LuId> {
  const idsByVideoId = new Map(Object.entries(LUs).map(([id, { videoId }]) => [videoId, id]));
  const found = new Set<LuId>();
  const search = (value: unknown): void => {
    for (const text of getTexts(value)) {
      const id = Object.hasOwn(LUs, text) ? text : idsByVideoId.get(text);
      if (!id || found.has(id)) continue;
      found.add(id);
      search(LUs[id]);
    }
  };
  search(lessons);
  return found;
}

/** Returns all keys and texts in a value, at any depth. */
function getTexts(value: unknown): string[] {
  if (typeof value === 'string') return [value];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) => [key, ...getTexts(inner)]);
}
