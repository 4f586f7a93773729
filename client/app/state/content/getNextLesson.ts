import { getIfUserHasDoneLesson } from '@/state/progress/howFar/getIfUserHasDoneLesson';
import { getLessons } from './getLessons';
import type { Lesson } from './Lesson';

/** The lesson after the given one. Without it, or after the last: the first that the learner has not done. */
export function getNextLesson(lesson?: Lesson | null): Lesson | null {
  const lessons = getLessons();
  const index = lesson ? lessons.indexOf(lesson) : -1;
  const following = index >= 0 ? lessons[index + 1] : undefined;
  return following ?? lessons.find((other) => !getIfUserHasDoneLesson(other)) ?? null;
}

globalThis.getNextLesson = getNextLesson;
