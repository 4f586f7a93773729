import type { LessonId, NormalLessonRecord, TaskMaterialTable } from './contentRecords';

/** Adds type, id and task material to the record of each normal lesson. Changes the records in place. */
export function initNormals(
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
