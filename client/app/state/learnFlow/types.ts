import type { GlossToken } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonInfoScreen } from '@/state/content/LessonInfoScreen';
import type { Task } from '@/state/tasks/Task';
import type { FlowScreen } from './FlowScreen';

/** What a lesson can show next. An LU stands for its instruction. */
export type LearnThing = LanguageUnit | Task | LessonInfoScreen | FlowScreen;

/** What the builders of handcrafted tasks know of the lesson that they build for. */
export interface TaskParamsContext {
  /** From this number of signs on, a sentence gets a second, harder task. */
  specifySignSequence_minLengthHard?: number;
  lessonGlossKeys?: Set<GlossToken>;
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
