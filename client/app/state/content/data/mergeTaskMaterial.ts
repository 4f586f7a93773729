import type { ContentTables, LessonMaterial, LuMaterial, TaskMaterialTable } from './contentRecords';

type MaterialTables = Pick<
  ContentTables,
  | 'generatedTaskMaterial'
  | 'handcraftedTaskOverrides'
  | 'ottelQuestionTasks'
  | 'customQuestionTasks'
  | 'lessonInfoScreenRecords'
>;

/** Merges the task material of all lessons. Handcrafted entries replace generated ones, the others are added. */
export function mergeTaskMaterial(tables: MaterialTables): TaskMaterialTable {
  const merged = { ...tables.generatedTaskMaterial };
  for (const [lessonId, lesson] of Object.entries(tables.handcraftedTaskOverrides)) {
    if (merged[lessonId]) console.warn(`qKVeZt, ${lessonId}`);
    merged[lessonId] = lesson;
  }
  for (const overlay of [
    tables.ottelQuestionTasks,
    tables.customQuestionTasks,
    tables.lessonInfoScreenRecords,
  ]) {
    for (const [lessonId, lesson] of Object.entries(overlay)) {
      merged[lessonId] ||= {};
      mergeOverlay(merged[lessonId], lesson);
    }
  }
  return merged;
}

function mergeOverlay(lesson: LessonMaterial, overlay: LessonMaterial): void {
  for (const [luId, material] of Object.entries(overlay)) {
    lesson[luId] = mergeLuMaterial(lesson[luId] || {}, material || {});
  }
}

/** The overlay's keys come first, because the order decides which tasks the lesson's seed picks. */
function mergeLuMaterial(earlier: LuMaterial, overlay: LuMaterial): LuMaterial {
  const merged: Record<string, unknown> = { ...overlay };
  for (const [key, value] of Object.entries(earlier)) merged[key] ||= value;
  return merged;
}
