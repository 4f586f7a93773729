import { getLessons } from '@/state/content/getLessons';
import { getNextLesson } from '@/state/content/getNextLesson';
import type { Lesson } from '@/state/content/Lesson';
import { getIfUserHasDoneLesson } from '@/state/progress/howFar/getIfUserHasDoneLesson';

/** Returns whether this is the next lesson. Checks the previous one first, because `getNextLesson` is slow. */
export function getIsNextLessonTile(lesson: Lesson | null | undefined): boolean {
  if (!lesson || getIfUserHasDoneLesson(lesson)) return false;
  const lessons = getLessons();
  const lessonBefore = lessons[lessons.indexOf(lesson) - 1];
  if (lessonBefore && !getIfUserHasDoneLesson(lessonBefore)) return false;
  return getNextLesson()?.getId() === lesson.getId();
}
