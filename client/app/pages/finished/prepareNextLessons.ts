import { afterInteractions } from '@/platform/device/afterInteractions';
import { getNextLesson } from '@/state/content/getNextLesson';
import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { generateLessonPath_staticLesson } from '@/state/learnFlow/generateLessonPath_staticLesson';
import { initNormalLessonStateVars } from '@/state/learnFlow/initLessonStateVars';
import { generateNormalLessonPath } from '@/state/learnFlow/pathGeneration/generateNormalLessonPath';
import { getLessonHistory } from '@/state/progress/getLessonHistory';
import { getIfWaitingForUserObjects } from '@/state/progress/getLUH';

/**
 * Plans the lesson just finished anew, and the one after it, while nothing moves on the screen. Returns what stops that:
 * whoever has gone on may be in a lesson already.
 */
export function prepareNextLessons(): () => void {
  let isStopped = false;
  const prepare = async () => {
    for (const plan of [planFinishedLesson, generateLessonPathIfNeededForNext]) {
      await afterInteractions();
      if (isStopped) return;
      plan();
    }
  };
  prepare().catch((error) => report('prepareNextLessons', error));
  return () => {
    isStopped = true;
  };
}

function planFinishedLesson(): void {
  const lesson = gState.activeLesson;
  if (lesson?.isNormalLesson()) planAside(lesson, generateNormalLessonPath);
  else if (lesson?.isStaticLesson()) generateLessonPath_staticLesson(lesson);
}

/** So that the next lesson opens at once. One that was begun goes on where it was. */
export function generateLessonPathIfNeededForNext(): void {
  if (getIfWaitingForUserObjects()) return;
  const lesson = getNextLesson(gState.activeLesson);
  if (lesson?.isNormalLesson()) planAside(lesson, initNormalLessonStateVars);
}

/** To plan a lesson makes it the active one. */
function planAside(lesson: Lesson, plan: () => void): void {
  const { activeLesson, activeLessonHistory } = gState;
  try {
    Object.assign(gState, { activeLesson: lesson, activeLessonHistory: getLessonHistory(lesson) ?? null });
    plan();
  } finally {
    Object.assign(gState, { activeLesson, activeLessonHistory });
  }
}
