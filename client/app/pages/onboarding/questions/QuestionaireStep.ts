import { notify } from '@/state/core/notify';
import type { TextId } from '@/texts/table';
import { type OptionContentType, type OptionRecord, QuestionaireStepOption } from './QuestionaireStepOption';
import type { OptionColor } from './questionOptionParams';

export interface QuestionRecord {
  /** The key of the stored answer. */
  id: string;
  headerId: TextId;
  options: OptionRecord[];
  multipleChoice: boolean;
  /** Shows the options in two columns. */
  twoByTwo?: boolean;
  extraOptionsMarginCW?: number;
  /** The default for the options. */
  contentType?: OptionContentType;
  color?: OptionColor;
  /** The border of a chosen option. */
  optionBorderGradientStart?: string;
  optionBorderGradientEnd?: string;
  /** In degrees. */
  optionBorderGradientAngle?: number;
}

/** A question of the guide and the chosen answers. */
export class QuestionaireStep {
  private readonly options: QuestionaireStepOption[];
  /** Ordered by time of choice. */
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

  /** Returns the guide's response to the latest choice, or the question. */
  getSpeechBubbleTextId(): TextId {
    const answered = this.selectedOptions.findLast((option) => option.getResponseId());
    return answered?.getResponseId() ?? this.getHeaderId();
  }

  /** Toggles the option. */
  optionWasClicked(option: QuestionaireStepOption): void {
    const wasSelected = option.getIfSelected();
    if (!this.getIfMultipleChoice()) for (const other of this.options) other.isSelected = false;
    option.isSelected = !wasSelected;
    this.selectedOptions = this.selectedOptions.filter((other) => other !== option && other.getIfSelected());
    if (option.isSelected) this.selectedOptions.push(option);
    notify('Option was clicked');
  }
}
