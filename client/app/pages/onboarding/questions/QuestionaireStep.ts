import { notify } from '@/state/core/notify';
import type { TextId } from '@/texts/table';
import { type OptionContentType, type OptionRecord, QuestionaireStepOption } from './QuestionaireStepOption';
import type { OptionColor } from './questionOptionParams';

export interface QuestionRecord {
  /** Under which the answer is stored. */
  id: string;
  headerId: TextId;
  options: OptionRecord[];
  /** Several options may be chosen. */
  multipleChoice: boolean;
  /** Options in two columns. */
  twoByTwo?: boolean;
  extraOptionsMarginCW?: number;
  /** For options without their own. */
  contentType?: OptionContentType;
  color?: OptionColor;
  /** The border of a chosen option. */
  optionBorderGradientStart?: string;
  optionBorderGradientEnd?: string;
  /** Degrees. */
  optionBorderGradientAngle?: number;
}

/** A question of the guide, with what the learner has chosen so far. */
export class QuestionaireStep {
  private readonly options: QuestionaireStepOption[];
  /** In the order of the presses. */
  private selectedOptions: QuestionaireStepOption[] = [];

  constructor(private readonly record: QuestionRecord) {
    const { contentType, color } = record;
    this.options = record.options.map(
      (option) => new QuestionaireStepOption({ contentType, color, ...option }),
    );
  }

  getId = () => this.record.id;
  getHeaderId = () => this.record.headerId;
  getOptions = () => this.options;
  getIfMultipleChoice = () => this.record.multipleChoice;
  getIfTwoByTwo = () => !!this.record.twoByTwo;
  getExtraOptionsMarginCW = () => this.record.extraOptionsMarginCW;
  getOptionBorderGradientStart = () => this.record.optionBorderGradientStart;
  getOptionBorderGradientEnd = () => this.record.optionBorderGradientEnd;
  getOptionBorderGradientAngle = () => this.record.optionBorderGradientAngle;

  getSelectedOptions = () => this.options.filter((option) => option.getIfSelected());
  getSelectedOption = () => this.getSelectedOptions()[0];
  getIfAnswered = () => this.getSelectedOptions().length > 0;
  getAnswerIds = () => this.getSelectedOptions().map((option) => option.getId());
  getAnswerTexts = () => this.getSelectedOptions().map((option) => option.getText());
  getAnswerIdOrIds = () =>
    this.getIfMultipleChoice() ? this.getAnswerIds() : this.getSelectedOption()?.getId();

  /** The guide answers the latest choice that still stands. Before there is one, it asks. */
  getSpeechBubbleTextId(): TextId {
    const answered = this.selectedOptions.findLast((option) => option.getResponseId());
    return answered?.getResponseId() ?? this.getHeaderId();
  }

  /** Chooses the option, or takes the choice back. */
  optionWasClicked(option: QuestionaireStepOption): void {
    const wasSelected = option.getIfSelected();
    if (!this.getIfMultipleChoice()) for (const other of this.options) other.isSelected = false;
    option.isSelected = !wasSelected;
    this.selectedOptions = this.selectedOptions.filter((other) => other !== option && other.getIfSelected());
    if (option.isSelected) this.selectedOptions.push(option);
    notify('Option was clicked');
  }
}
