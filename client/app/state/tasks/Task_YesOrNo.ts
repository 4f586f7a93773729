import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { notify } from '@/state/core/notify';
import { type OwnResponseFields, TaskBase, type TaskBaseFields } from './TaskBase';

type YesOrNoTaskType = 'SEE_TRANSLATION_ANSWER_YES_OR_NO';

interface YesOrNoFields extends Omit<TaskBaseFields<YesOrNoTaskType>, 'id'> {
  mainLu: LanguageUnit;
  luOfText: LanguageUnit;
}

/** The learner sees a sign and a translation, and decides whether they match. */
export class Task_YesOrNo extends TaskBase<YesOrNoTaskType> {
  mainLu: LanguageUnit;
  /** The sign whose translation is shown. */
  luOfText: LanguageUnit;
  hasAnsweredYes = false;
  hasAnsweredNo = false;

  constructor(fields: YesOrNoFields) {
    super();
    const { mainLu, luOfText, taskType } = fields;
    if (!mainLu) throw new Error('bf85cd1d39');
    if (!luOfText) throw new Error('a861d7f6ef');
    this.mainLu = mainLu;
    this.luOfText = luOfText;
    this.setBaseFields({ ...fields, id: `${taskType}_${mainLu.getId()}_${luOfText.getId()}` });
  }

  clickYes(): void {
    this.answer({ yes: !this.hasAnsweredYes, no: false });
  }

  clickNo(): void {
    this.answer({ yes: false, no: !this.hasAnsweredNo });
  }

  private answer({ yes, no }: { yes: boolean; no: boolean }): void {
    this.hasAnsweredYes = yes;
    this.hasAnsweredNo = no;
    notify('Task answer-state was changed');
  }

  reset(): void {
    this.forgetAnswer();
    this.hasAnsweredYes = false;
    this.hasAnsweredNo = false;
  }

  userHasAnsweredYes(): boolean {
    return this.hasAnsweredYes;
  }

  userHasAnsweredNo(): boolean {
    return this.hasAnsweredNo;
  }

  getIfAnswerIsNo(): boolean {
    return this.luOfText !== this.mainLu;
  }

  getLuOfText(): LanguageUnit {
    return this.luOfText;
  }

  getMainLu(): LanguageUnit {
    return this.mainLu;
  }

  getSecondaryLu(): LanguageUnit | null {
    return this.getIfAnswerIsNo() ? this.luOfText : null;
  }

  getLusOfSignsToPreload(): LanguageUnit[] {
    return this.getIfAnswerIsNo() ? [this.mainLu, this.luOfText] : [this.mainLu];
  }

  answerCanBeSubmitted(): boolean {
    return this.hasAnsweredYes || this.hasAnsweredNo;
  }

  answerIsCorrect(): boolean {
    return this.getIfAnswerIsNo() ? this.hasAnsweredNo : this.hasAnsweredYes;
  }

  getNonMainLuWhereLackOfRecallWasDemonstrated(): LanguageUnit | null {
    return this.hasAnsweredYes ? this.getSecondaryLu() : null;
  }

  getTaskTypeSpecificTaskResponseFields(): OwnResponseFields {
    return { answerWasYes: this.hasAnsweredYes, answerWasNo: this.hasAnsweredNo };
  }

  protected getTextToHash(): string {
    return this.taskType + this.mainLu.getId() + this.luOfText.getId();
  }
}
