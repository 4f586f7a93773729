import { getLessons } from '@/state/content/getLessons';
import { getNextLesson } from '@/state/content/getNextLesson';
import type { Lesson } from '@/state/content/Lesson';
import { getIfUserHasDoneLesson } from '@/state/progress/howFar/getIfUserHasDoneLesson';

/**
 * Whether the learner goes on with this lesson. The whole map asks, so most lessons are ruled out by the one before them,
 * without a search through the course.
 */
export function getIsNextLessonTile(lesson: Lesson | null | undefined): boolean {
  if (!lesson || getIfUserHasDoneLesson(lesson)) return false;
  const lessons = getLessons();
  const lessonBefore = lessons[lessons.indexOf(lesson) - 1];
  if (lessonBefore && !getIfUserHasDoneLesson(lessonBefore)) return false;
  return getNextLesson()?.getId() === lesson.getId();
}
