import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { getHashStr } from './getHashStr';
import { TaskResponse, type TaskResponseFields } from './TaskResponse';
import type { TaskType } from './taskTypes';

/** Further data of a task. Code that creates or places tasks can add fields. */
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

/** Fields of an answer record that depend on the task's class. */
export type OwnResponseFields = Partial<TaskResponseFields>;

/** The base of all task classes. */
export abstract class TaskBase<Type extends TaskType> {
  readonly objectType = 'Task';
  taskType!: Type;
  /** Identifies this object in answer records. */
  id!: string;
  customHeader?: string;
  extraParams!: TaskExtraParams;
  hasBeenSubmitted: boolean | null = null;
  /** Answered before its signs had loaded: the answer counts neither for nor against the learner. */
  signsWereMissing = false;
  taskResponse: TaskResponse | null = null;
  hash?: string;

  /** Call this last in constructors, so that a task with invalid parts never gets an id. */
  protected setBaseFields({ id, taskType, customHeader, extraParams }: TaskBaseFields<Type>): void {
    this.id = id;
    this.taskType = taskType;
    this.customHeader = customHeader;
    this.extraParams = extraParams ?? {};
  }

  /** Returns the sign that the task is about. The answer is recorded in its history. */
  abstract getMainLu(): LanguageUnit;
  /** Returns the signs whose videos the task shows. */
  abstract getLusOfSignsToPreload(): LanguageUnit[];
  abstract answerCanBeSubmitted(): boolean;
  abstract answerIsCorrect(): boolean;
  /** Removes the answer, so that the task can be shown again. */
  abstract reset(): void;
  abstract getTaskTypeSpecificTaskResponseFields(): OwnResponseFields;
  /** Returns question and options as one text. */
  protected abstract getTextToHash(): string;

  getVideoIdsToPreload(): (string | undefined)[] {
    return this.getLusOfSignsToPreload().map((lu) => this.getVideoIdForLu(lu) ?? lu.getVideoId());
  }

  /** Returns the recording that the task's author chose for the sign. */
  getVideoIdForLu(_lu: LanguageUnit): string | null | undefined {
    return null;
  }

  getLusOfLuIllustrationsToPreload(): LanguageUnit[] {
    return [];
  }

  /** Returns the wrong sign that the learner picked. */
  getNonMainLuWhereLackOfRecallWasDemonstrated(): LanguageUnit | null | undefined {
    return null;
  }

  /** Returns whether the main sign has a caption. By default it has one after the answer. */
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

  /** Returns undefined if the task has the default header of its type. */
  getCustomHeader(): string | undefined {
    return this.customHeader;
  }

  /** Returns a hash of question and options, the same for each object of the task. */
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
