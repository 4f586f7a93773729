import type { LuId } from '@/state/content/data/contentRecords';
import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { Lesson } from '@/state/content/Lesson';

/** What was taught or shown before the lesson. Of a lesson outside the course: everything. */
export function getLuIdsInNormalAndStaticLessonsPriorToLesson(lesson: Lesson): Set<LuId> {
  const luIds = new Set<LuId>();
  for (const other of getLessonsBefore(lesson)) {
    if (!other.isNormalLesson() && !other.isStaticLesson()) continue;
    other.getLUs().forEach((lu) => {
      luIds.add(lu.id);
    });
  }
  return luIds;
}

export function getLessonsBefore(lesson: Lesson): Lesson[] {
  const lessons = getAvailableLessons();
  const index = lessons.indexOf(lesson);
  return index < 0 ? lessons : lessons.slice(0, index);
}
