import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { getHashStr } from './getHashStr';
import { TaskResponse, type TaskResponseFields } from './TaskResponse';
import type { TaskType } from './taskTypes';

/** Marks and run values that travel with a task. Whoever builds or places a task may add more. */
export interface TaskExtraParams {
  isStatic?: boolean;
  isExtra?: boolean;
  isHardTask?: boolean;
  isFallback?: boolean;
  isInstructionTask?: boolean;
  placementCount?: number;
  answerCount?: number;
  subType?: string;
  length?: number;
  seconds?: number;
  defaultRowCount?: number;
  replaceEveryN?: number;
  recycleSecondNextRefillWhenNot1stTry?: boolean;
  [mark: string]: unknown;
}

export interface TaskBaseFields<Type extends TaskType> {
  id: string;
  taskType: Type;
  customHeader?: string;
  extraParams?: TaskExtraParams;
}

/** What the task classes answer beyond the time, the place and the sign, which every answer record has. */
export type OwnResponseFields = Partial<TaskResponseFields>;

/** What everybody asks of a task, whatever the learner does in it. */
export abstract class TaskBase<Type extends TaskType> {
  readonly objectType = 'Task';
  taskType!: Type;
  /** Names this one object. Answer records refer to it. */
  id!: string;
  customHeader?: string;
  extraParams!: TaskExtraParams;
  hasBeenSubmitted: boolean | null = null;
  /** Answered before its signs had loaded: the answer counts neither for nor against the learner. */
  signsWereMissing = false;
  taskResponse: TaskResponse | null = null;
  hash?: string;

  /** The last step of every constructor: parts of a task that can't be made must fail before it has a name. */
  protected setBaseFields({ id, taskType, customHeader, extraParams }: TaskBaseFields<Type>): void {
    this.id = id;
    this.taskType = taskType;
    this.customHeader = customHeader;
    this.extraParams = extraParams ?? {};
  }

  /** The sign that the task is about. Its history gets the answer. */
  abstract getMainLu(): LanguageUnit;
  /** The signs whose videos the task shows. */
  abstract getLusOfSignsToPreload(): LanguageUnit[];
  abstract answerCanBeSubmitted(): boolean;
  abstract answerIsCorrect(): boolean;
  /** Back to the unanswered state, because the task is shown again. */
  abstract reset(): void;
  abstract getTaskTypeSpecificTaskResponseFields(): OwnResponseFields;
  /** What the task asks and offers, as one text. */
  protected abstract getTextToHash(): string;

  getVideoIdsToPreload(): (string | undefined)[] {
    return this.getLusOfSignsToPreload().map((lu) => this.getVideoIdForLu(lu) ?? lu.getVideoId());
  }

  /** The recording that the author chose for the sign. */
  getVideoIdForLu(_lu: LanguageUnit): string | null | undefined {
    return null;
  }

  getLusOfLuIllustrationsToPreload(): LanguageUnit[] {
    return [];
  }

  /** The other sign that the learner took for the main one. */
  getNonMainLuWhereLackOfRecallWasDemonstrated(): LanguageUnit | null | undefined {
    return null;
  }

  /** The caption under the sign that the task is about: as a rule, it comes with the verdict. */
  getIfToShowMainLuCaptions(): boolean {
    return false;
  }

  getIfToShowMainLuCaptionsOnSubmit(): boolean {
    return true;
  }

  getIfMainLuCaptionsAreInGloss(): boolean | undefined {
    return false;
  }

  getTaskType(): Type {
    return this.taskType;
  }

  getId(): string {
    return this.id;
  }

  /** Without one the header of the task type is shown. */
  getCustomHeader(): string | undefined {
    return this.customHeader;
  }

  /** Tells what the task asks and offers, however often it is built. */
  getHash(): string {
    this.hash ??= getHashStr(this.getTextToHash(), 4);
    return this.hash;
  }

  submitAnswer(): void {
    this.hasBeenSubmitted = true;
  }

  answerHasBeenSubmitted(): boolean | null {
    return this.hasBeenSubmitted;
  }

  getTaskResponse(): TaskResponse {
    if (!this.hasBeenSubmitted) throw new Error(this.getErrorBeforeSubmission());
    return this.taskResponse ?? this.generateTaskResponse();
  }

  protected getErrorBeforeSubmission(): string {
    return '27f29323fa';
  }

  generateTaskResponse(): TaskResponse {
    this.taskResponse = new TaskResponse({
      ...this.getTaskTypeSpecificTaskResponseFields(),
      when: new Date(),
      taskType: this.taskType,
      answerWasCorrect: this.signsWereMissing ? undefined : this.answerIsCorrect(),
      taskWasSkipped: this.signsWereMissing,
      taskId: this.id,
      givenDuringRepetition: gState.isDoingTaskRepetition,
      lessonId: gState.activeLesson?.getId(),
      mainLuId: this.getMainLu()?.getId(),
      luIdOfOtherLuWhereLackOfRecallWasShown: this.getNonMainLuWhereLackOfRecallWasDemonstrated()?.getId(),
    });
    return this.taskResponse;
  }

  protected forgetAnswer(): void {
    this.hasBeenSubmitted = null;
    this.signsWereMissing = false;
    this.taskResponse = null;
  }
}
