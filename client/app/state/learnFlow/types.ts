import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonInfoScreen } from '@/state/content/LessonInfoScreen';
import type { Task } from '@/state/tasks/Task';

/** A screen between the steps of a lesson: an encouragement, a review of mistakes, an extra challenge. */
export interface FlowScreen {
  objectType: 'FlowScreen';
  type: string;
}

/** What a lesson can show next. An LU stands for its instruction. */
export type LearnThing = LanguageUnit | Task | LessonInfoScreen | FlowScreen;

/** Where the learner is in the steps of the active lesson or practice session. */
export interface FlowState {
  currentIndex?: number;
  last2haveBeenMoved?: boolean;
  mainFlow?: LearnThing[];
  wrongAnswerCount?: number;
  progressCount?: number;
  lessonIsFinished?: boolean;
}

/** A running practice session. */
export interface RepSession {
  stepCount: number;
  stepsToReach: number;
}
