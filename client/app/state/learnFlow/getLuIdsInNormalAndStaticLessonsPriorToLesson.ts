import type { LuId } from '@/state/content/data/contentRecords';
import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { Lesson } from '@/state/content/Lesson';

/** What was taught or shown before the lesson. Of a lesson outside the course: everything. */
export function getLuIdsInNormalAndStaticLessonsPriorToLesson(lesson: Lesson): Set<LuId> {
  const earlier = getLessonsBefore(lesson).filter(
    (other) => other.isNormalLesson() || other.isStaticLesson(),
  );
  return new Set(earlier.flatMap((other) => [...other.getLUs()].map((lu) => lu.getId())));
}

export function getLessonsBefore(lesson: Lesson): Lesson[] {
  const lessons = getAvailableLessons();
  const index = lessons.indexOf(lesson);
  return index < 0 ? lessons : lessons.slice(0, index);
}
