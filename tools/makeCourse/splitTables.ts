import type {
  ContentTables,
  LessonId,
  LuId,
  LuRecord,
  ModuleId,
  ModuleTables,
  SharedTables,
  VideoId,
} from '@/state/content/data/contentRecords';

const lessonTables = [
  'normalLessons',
  'conversationLessons',
  'staticLessons',
  'chatLessons',
  'generatedTaskMaterial',
  'handcraftedTaskOverrides',
  'ottelQuestionTasks',
  'customQuestionTasks',
  'lessonInfoScreenRecords',
] as const satisfies (keyof ModuleTables)[];

/**
 * One file for each module and one for all: whoever has the second and one of the first can take the lessons of that
 * module. Signs are in the second, and so are the sentences that more than one module uses.
 */
export function splitTables(tables: ContentTables): {
  shared: SharedTables;
  modules: Record<ModuleId, ModuleTables>;
} {
  const { LUs, modules, collections, ...others } = tables;
  const shared = { ...others, modules, collections, LUs: {} as Record<LuId, LuRecord> };
  const parts: Record<ModuleId, ModuleTables> = {};
  for (const [id, { lessons }] of Object.entries(modules)) {
    const part = { LUs: {} } as ModuleTables;
    for (const table of lessonTables) Object.assign(part, { [table]: pick<object>(tables[table], lessons) });
    parts[id] = part;
  }
  for (const table of lessonTables) delete (shared as Partial<ContentTables>)[table];

  const users = findUsers(parts, LUs);
  const inCollections = new Set(Object.values(collections).flatMap(({ lus }) => lus));
  for (const [id, record] of Object.entries(LUs)) {
    const [user, ...otherUsers] = users.get(id) ?? [];
    const isShared = !record.isSentence || !user || otherUsers.length > 0 || inCollections.has(id);
    (isShared ? shared : parts[user]!).LUs[id] = record;
  }
  return { shared, modules: parts };
}

function pick<Value>(table: Record<LessonId, Value>, ids: LessonId[]): Record<LessonId, Value> {
  return Object.fromEntries(ids.flatMap((id) => (Object.hasOwn(table, id) ? [[id, table[id]!]] : [])));
}

/** Which modules name a sign or sentence, by its id or its video. */
function findUsers(
  modules: Record<ModuleId, ModuleTables>,
  LUs: Record<LuId, LuRecord>,
): Map<LuId, ModuleId[]> {
  const idsByVideoId = new Map<VideoId, LuId>();
  for (const [id, { videoId }] of Object.entries(LUs)) if (videoId) idsByVideoId.set(videoId, id);
  const users = new Map<LuId, ModuleId[]>();
  for (const [moduleId, tables] of Object.entries(modules)) {
    const named = new Set(getTexts(tables).map((text) => idsByVideoId.get(text) ?? text));
    for (const id of named) if (Object.hasOwn(LUs, id)) users.set(id, [...(users.get(id) ?? []), moduleId]);
  }
  return users;
}

/** All keys and texts, however deep. */
function getTexts(value: unknown): string[] {
  if (typeof value === 'string') return [value];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) => [key, ...getTexts(inner)]);
}
