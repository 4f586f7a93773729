import { gState } from '@/state/core/gState';
import { getLesson } from './getLesson';
import type { LanguageUnit } from './LanguageUnit';
import type { Lesson } from './Lesson';

/** The lesson in which the learner meets a unit: the active one if it teaches it, else the first that does. */
export function getLessonOfLU(lu: LanguageUnit): Lesson | undefined {
  const { activeLesson } = gState;
  if (activeLesson && teaches(activeLesson, lu)) return activeLesson;
  const firstId = lu.getLessonIds()?.[0];
  return firstId ? getLesson(firstId) : undefined;
}

/** Chats and handcrafted lessons have no list of what they teach. */
function teaches(lesson: Lesson, lu: LanguageUnit): boolean {
  const hasList = lesson.isNormalLesson() || lesson.isConversationLesson();
  return hasList && lesson.getLearnLUs().includes(lu);
}
