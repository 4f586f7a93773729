import { editionIdentity } from '@/state/core/editionData';
import type {
  ContentData,
  ContentTables,
  LessonId,
  LessonRecord,
  LessonType,
  ModuleId,
  ModuleListRecord,
  ModuleRecord,
  NormalLessonRecord,
  TaskMaterialTable,
} from './contentRecords';

import { mergeTaskMaterial } from './mergeTaskMaterial';

/** When the built-in course last changed. A copy from the server is only used if it is newer. */
export const contentStamps = {
  msUpdate: require('@/content/.cache/stamp.json').msUpdate as number,
  msUpdateServer: 1682171629065,
};

/** Builds the content from the tables. The records are shared and changed, not copied. */
export function joinContentTables(tables: ContentTables): ContentData {
  const tasksAndInfoScreens = mergeTaskMaterial(tables);
  const lessonsByTable = {
    ...initNormals(tables.normalLessons, tasksAndInfoScreens),
    ...initLessons(tables.conversationLessons, 'CONVERSATION_LESSON', ['convoFlow']),
    ...initLessons(tables.staticLessons, 'STATIC_LESSON', ['staticFlow']),
    ...initLessons(tables.chatLessons, 'CHAT_LESSON', ['chatFlow', 'chatFlow_Web', 'chatFlow_Native']),
  };
  const moduleList = makeModuleList(tables.modules, lessonsByTable);
  return {
    ...contentStamps,
    lessons: indexLessons(moduleList),
    LUs: tables.LUs,
    modules: indexModules(moduleList),
    nonSignLUs: tables.nonSignLUs,
    sourceVidCategories: tables.sourceVidCategories,
    collections: tables.collections,
    tasksAndInfoScreens,
    oldLuIds: tables.oldLuIds,
    videoIdSizings: tables.videoIdSizings,
    glossAlts: tables.glossAlts,
    alike: tables.alike,
  };
}

/** Adds type and id to each lesson. Throws for a lesson without any flow. */
function initLessons<Kind extends LessonRecord>(
  lessons: Record<LessonId, Kind>,
  lessonType: LessonType,
  flowFields: (keyof Kind)[],
): Record<LessonId, Kind> {
  for (const [id, lesson] of Object.entries(lessons)) {
    if (!flowFields.some((field) => lesson[field])) throw new Error(`${lesson.id || id}, !lessonData`);
    lesson.lessonType = lessonType;
    lesson.id ||= id;
  }
  return lessons;
}

function makeModuleList(
  modules: ContentTables['modules'],
  lessonsById: Record<LessonId, LessonRecord>,
): Record<ModuleId, ModuleListRecord> {
  const openModuleCount = editionIdentity.moduleAuthNotRequiredCount;
  if (!openModuleCount) throw new Error('f30d5989e6');
  const entries = Object.entries(modules).map(([id, module], index) => {
    const lessons = module.lessons.map((lessonId, position) => {
      if (Object.hasOwn(lessonsById, lessonId)) return lessonsById[lessonId]!;
      console.log(module);
      throw new Error(`34686c4, ${id}, ${position}`);
    });
    return [id, { ...module, lessons, mustAuthenticate: index + 1 > openModuleCount }] as const;
  });
  return Object.fromEntries(entries);
}

function indexLessons(moduleList: Record<ModuleId, ModuleListRecord>): Record<LessonId, LessonRecord> {
  const index: Record<LessonId, LessonRecord> = {};
  for (const [moduleId, module] of Object.entries(moduleList)) {
    for (const [position, lesson] of module.lessons.entries()) {
      if (!lesson.id) {
        lesson.id = `AUTO_${moduleId}_${position}`;
        console.warn(`Missing lesson id, auto-assigned: ${lesson.id}`);
      }
      index[lesson.id] = lesson;
    }
  }
  return index;
}

function indexModules(moduleList: Record<ModuleId, ModuleListRecord>): Record<ModuleId, ModuleRecord> {
  const entries = Object.entries(moduleList).map(([id, module]) => {
    const lessonIds = module.lessons.map((lesson) => lesson.id!);
    return [id, { ...module, mustAuthenticate: !!module.mustAuthenticate, lessonIds, id }] as const;
  });
  return Object.fromEntries(entries);
}

/** Adds type, id and task material to the record of each normal lesson. Changes the records in place. */
function initNormals(
  lessons: Record<LessonId, NormalLessonRecord>,
  material?: TaskMaterialTable | null,
): Record<LessonId, NormalLessonRecord> {
  for (const [id, lesson] of Object.entries(lessons)) {
    if (!lesson.luIds) throw new Error(`${id} is missing luIds`);
    lesson.handcraftedStuff = material?.[id];
    lesson.lessonType = 'NORMAL_LESSON';
    lesson.id ||= id;
  }
  return lessons;
}
