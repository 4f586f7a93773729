import type { Collection } from '@/state/collections/types';
import type { GlossToken } from '@/state/content/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonInfoScreen } from '@/state/content/LessonInfoScreen';
import type { Task } from '@/state/tasks/Task';
import type { TaskResponse } from '@/state/tasks/TaskResponse';
import type { FlowScreen } from './FlowScreen';

/** What a lesson can show next. An LU stands for its instruction. */
export type LearnThing = LanguageUnit | Task | LessonInfoScreen | FlowScreen;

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
  getSignCount(): number;
  getNumberOfPoints(): number;
  getScore0to1(): number | null | undefined;
  /** The collection that is practised. */
  getCollection(): Collection | null | undefined;
  getIfFlashcardRepetition(): boolean;
  getIfSingleTaskRepetition(): boolean;
  /** The game that the session consists of. */
  singleTask?: Task | null;
  whenStarted: Date;
  addPoints(points: number): void;
  addTaskResponse(taskResponse: TaskResponse): void;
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
