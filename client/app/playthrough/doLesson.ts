import { onPressContinueIcon } from '@/lessonActions/onPressContinueIcon';
import { enterLesson } from '@/navFlow/enterLesson';
import type { Lesson } from '@/state/content/Lesson';
import { settings } from '@/state/core/settings';
import { doThing, getIfLessonIsOver, getThingOnScreen } from './lessonSteps';

interface LessonRun {
  lesson: Lesson;
  /** The share of tasks that are answered rightly. Without one, the latest stays in force. */
  correctAnswerRatio?: number;
}

let ratio = 0.95;

/**
 * Plays a lesson to its end in one go, so that the pages after it have results to show. The screen stands still
 * meanwhile: it is for the caller to switch off `dontUpdateScreen` and `goThroughEasyMode`, and to put the learner aside.
 */
export function doLesson(run: LessonRun): void {
  start(run);
  while (!runOneLessonStep(run));
}

function start({ lesson }: LessonRun): void {
  settings.dontUpdateScreen = true;
  settings.goThroughEasyMode = true;
  enterLesson(lesson, true);
}

/** Returns whether the lesson is over. */
function runOneLessonStep({ correctAnswerRatio }: LessonRun): boolean {
  ratio = correctAnswerRatio || ratio;
  if (getIfLessonIsOver()) return true;
  if (doThing(getThingOnScreen()!, Math.random() > 1 - ratio)) onPressContinueIcon();
  return false;
}
