import { build } from '@/platform/device/build';
import { toValidDate } from '@/state/time/time';

const POINTS_FOR_RIGHT_ANSWER = 10;

/** The data of a new answer record. Stored records have the same fields, with the time as text. */
export interface TaskResponseFields {
  when: Date | string | number;
  /** Not `TaskType`, because old records can have types that the app no longer has. */
  taskType: string;
  answerWasCorrect?: boolean;
  lessonId?: string;
  givenDuringRepetition?: boolean;
  mainLuId?: string;
  stringAnswer?: string;
  luIdOfAnswer?: string;
  /** The former name of `luIdOfAnswer`. */
  languageUnitIdOfAnswer?: string;
  answerWasYes?: boolean;
  answerWasNo?: boolean;
  stringArrAnswer?: string[];
  wordArrFromAnswer?: string[];
  /** The wrong sign that the learner picked. */
  luIdOfOtherLuWhereLackOfRecallWasShown?: string;
  taskWasSkipped?: boolean;
  numberOfFailedAttempts?: number;
  taskId?: string;
}

const optionalFields = [
  'lessonId',
  'givenDuringRepetition',
  'mainLuId',
  'stringAnswer',
  'luIdOfAnswer',
  'answerWasYes',
  'answerWasNo',
  'stringArrAnswer',
  'wordArrFromAnswer',
  'luIdOfOtherLuWhereLackOfRecallWasShown',
  'taskWasSkipped',
  'numberOfFailedAttempts',
  'taskId',
] as const;

export interface TaskResponse extends Pick<TaskResponseFields, (typeof optionalFields)[number]> {}

/** The stored record of one answer. Empty fields (false, 0, "") are omitted. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor assigns these fields
export class TaskResponse {
  when: Date;
  taskType: string;
  answerWasCorrect?: boolean;
  objectType: 'TaskResponse';

  constructor(fields: TaskResponseFields) {
    const luIdOfAnswer = fields.luIdOfAnswer || fields.languageUnitIdOfAnswer;
    check(fields.when, '6a7493f123');
    check(typeof fields.taskType === 'string', '7ba08813c7');
    checkWhetherCorrect(fields);
    check(isNothingOr('string', fields.stringAnswer), '055c182669');
    check(isNothingOr('string', luIdOfAnswer), 'aae90ed0a3');
    check(isNothingOr('boolean', fields.answerWasYes), 'ddc7940513');
    check(isNothingOr('boolean', fields.answerWasNo), '4d971e7ff5');
    check(!fields.stringArrAnswer || Array.isArray(fields.stringArrAnswer), 'c4792164fd');
    check(!fields.stringArrAnswer?.length || typeof fields.stringArrAnswer[0] === 'string', 'af49e82ae4');
    check(!fields.wordArrFromAnswer || Array.isArray(fields.wordArrFromAnswer), '92ad76d17a');

    this.when = toValidDate(fields.when);
    this.taskType = fields.taskType;
    this.answerWasCorrect = fields.answerWasCorrect;
    const given = { ...fields, luIdOfAnswer };
    for (const name of optionalFields) if (given[name]) Object.assign(this, { [name]: given[name] });
    this.objectType = 'TaskResponse';
  }

  getPointsEarned(): number {
    return this.answerWasCorrect ? POINTS_FOR_RIGHT_ANSWER : 0;
  }

  getIfAnswerWasCorrect(): boolean {
    return Boolean(this.answerWasCorrect);
  }

  getIfTaskWasSkipped(): boolean {
    return Boolean(this.taskWasSkipped);
  }

  getIfAnswerWasWrong(): boolean {
    return !this.getIfAnswerWasCorrect() && !this.getIfTaskWasSkipped();
  }

  wasGivenDuringRepetition(): boolean | undefined {
    return this.givenDuringRepetition;
  }

  wasGivenInLesson(): boolean {
    return !this.givenDuringRepetition;
  }

  isTaskResponse(): true {
    return true;
  }

  isInstructionCompletion(): false {
    return false;
  }

  getWhen(): Date {
    return this.when;
  }

  getTaskType(): string {
    return this.taskType;
  }

  getTaskId(): string | undefined {
    return this.taskId;
  }

  getMainLuId(): string | undefined {
    return this.mainLuId;
  }

  getStringAnswer(): string | undefined {
    return this.stringAnswer;
  }

  getNumberOfFailedAttempts(): number | undefined {
    return this.numberOfFailedAttempts;
  }

  getWordArrFromAnswer(): string[] | undefined {
    return this.wordArrFromAnswer;
  }
}

function check(condition: unknown, errorCode: string): void {
  if (!condition) throw new Error(errorCode);
}

function isNothingOr(type: 'string' | 'boolean', value: unknown): boolean {
  return !value || typeof value === type;
}

function checkWhetherCorrect(fields: TaskResponseFields): void {
  if (fields.taskWasSkipped || typeof fields.answerWasCorrect === 'boolean') return;
  console.log('Answer record without a result', fields);
  if (build.isDev) throw new Error('fd41d0d148');
}
