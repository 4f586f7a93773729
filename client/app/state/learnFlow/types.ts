import type { GlossToken } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonInfoScreen } from '@/state/content/LessonInfoScreen';
import type { Task } from '@/state/tasks/Task';
import type { FlowScreen } from './FlowScreen';

/** The steps of a lesson. An LU means the instruction that teaches it. */
export type LearnThing = LanguageUnit | Task | LessonInfoScreen | FlowScreen;

/** Data about the lesson for the builders of handcrafted tasks. */
export interface TaskParamsContext {
  /** Sentences with at least this number of signs get a second, harder task. */
  specifySignSequence_minLengthHard?: number;
  lessonGlossKeys?: Set<GlossToken>;
}

/** The parameters of a practice mode's matching game. */
export interface PracticeModeParams {
  /** Pairs to match. */
  length?: number;
  /** Time limit. */
  seconds?: number;
  showPercentage?: boolean;
  decideProgressBar?: boolean;
  noProgressBar?: boolean;
  showCounter?: boolean;
  /** If true, a missed sign comes back a little later. */
  recycleSecondNextRefillWhenNot1stTry?: boolean;
  /** Time between the last pair and the next page. */
  msWaitFinishedScreen?: number;
}

export type MatchingPracticeMode = 'signMatching' | 'alphabetPractice' | 'fingerspellingChallenge';
