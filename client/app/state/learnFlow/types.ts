import type { GlossToken, VideoId } from '@/state/content/contentRecords';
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

/** The flow state of a lesson, which stays with the lesson. */
export interface FlowStateLesson extends FlowState {
  getFlow(): LearnThing[] | undefined;
  /** The videos of all signs that the lesson shows. */
  getVideoIdsForSigns(): Set<VideoId>;
  getLUsForLuIllustrations(): Set<LanguageUnit>;
}

/** What the builders of handcrafted tasks know of the lesson that they build for. */
export interface TaskParamsContext {
  /** From this number of signs on, a sentence gets a second, harder task. */
  specifySignSequence_minLengthHard?: number;
  lessonGlossKeys?: Set<GlossToken>;
}

/** A running practice session. */
export interface RepSession {
  stepCount: number;
  stepsToReach: number;
  getPercentProgress(): number;
}

/** What a practice mode asks of its matching game. */
export interface PracticeModeParams {
  /** How many pairs to match. */
  length?: number;
  /** The time limit. */
  seconds?: number;
  showPercentage?: boolean;
  decideProgressBar?: boolean;
  noProgressBar?: boolean;
  showCounter?: boolean;
  /** A sign that was missed comes back a little later. */
  recycleSecondNextRefillWhenNot1stTry?: boolean;
  /** From the last pair to the page that follows. */
  msWaitFinishedScreen?: number;
}

export type MatchingPracticeMode = 'signMatching' | 'alphabetPractice' | 'fingerspellingChallenge';
