import type { ContentData, ContentTables } from './contentRecords';
import { contentStamps, joinContentTables } from './joinContentTables';

let joined: ContentData | undefined;

function load(): ContentData {
  joined ??= joinContentTables(readTables());
  return joined;
}

/** Each `require` is a call, so that a table is read when it comes to it and not when the app starts. */
export function readTables(): ContentTables {
  return {
    LUs: require('@/content/tables/LUs.json'),
    nonSignLUs: require('@/content/tables/nonSignLUs.json'),
    normalLessons: require('@/content/tables/normalLessons.json'),
    conversationLessons: require('@/content/tables/conversationLessons.json'),
    staticLessons: require('@/content/tables/staticLessons.json'),
    chatLessons: require('@/content/tables/chatLessons.json'),
    modules: require('@/content/tables/modules.json'),
    generatedTaskMaterial: require('@/content/tables/generatedTaskMaterial.json'),
    handcraftedTaskOverrides: require('@/content/tables/handcraftedTaskOverrides.json'),
    ottelQuestionTasks: require('@/content/tables/ottelQuestionTasks.json'),
    customQuestionTasks: require('@/content/tables/customQuestionTasks.json'),
    lessonInfoScreenRecords: require('@/content/tables/lessonInfoScreenRecords.json'),
    sourceVidCategories: require('@/content/tables/sourceVidCategories.json'),
    collections: require('@/content/tables/collections.json'),
    videoIdSizings: require('@/content/tables/videoIdSizings.json'),
    glossAlts: require('@/content/tables/glossAlts.json'),
    alike: require('@/content/tables/alike.json'),
  };
}

/**
 * The course that came with the app. Its tables are read when one of them is first asked for. There is no spread in
 * this object, because the compiler makes a copy of such an object, which asks for all of them.
 */
export const builtInContent: ContentData = {
  msUpdate: contentStamps.msUpdate,
  msUpdateServer: contentStamps.msUpdateServer,
  get lessons() {
    return load().lessons;
  },
  get LUs() {
    return load().LUs;
  },
  get modules() {
    return load().modules;
  },
  get nonSignLUs() {
    return load().nonSignLUs;
  },
  get sourceVidCategories() {
    return load().sourceVidCategories;
  },
  get collections() {
    return load().collections;
  },
  get tasksAndInfoScreens() {
    return load().tasksAndInfoScreens;
  },
  oldLuIds: null,
  get videoIdSizings() {
    return load().videoIdSizings;
  },
  get glossAlts() {
    return load().glossAlts;
  },
  get alike() {
    return load().alike;
  },
};
