import type { TextId } from '@/texts/table';
import { trans } from '@/texts/trans';
import type { OptionColor } from './questionOptionParams';

/** What an option shows: an icon, its text and a radio; bars for a level and its text; or two texts. */
export type OptionContentType = 'iconTextRadio' | 'levelIconText' | 'textSubtext';

export interface OptionRecord {
  /** The stored answer. Defaults to the English text. */
  id?: string;
  textId: TextId;
  /** The guide's response to this choice. */
  responseId?: TextId;
  defaultSelected?: boolean;
  greyTextId?: TextId;
  subtext?: TextId;
  iconId?: string;
  icon?: string;
  /** From 1 to 5. */
  level?: number;
  contentType?: OptionContentType;
  color?: OptionColor;
}

/** An answer to choose. */
export class QuestionaireStepOption {
  isSelected: boolean;

  constructor(private readonly record: OptionRecord) {
    this.isSelected = record.defaultSelected ?? false;
  }

  getId = () => this.record.id ?? this.record.textId;
  getText = () => trans(this.record.textId) as string;
  getResponseId = () => this.record.responseId;
  getIconId = () => this.record.iconId;
  getIcon = () => this.record.icon;
  getLevel = () => this.record.level;
  getContentType = () => this.record.contentType;
  getColor = () => this.record.color;
  getIfSelected = () => this.isSelected;

  getGreyText(): string | undefined {
    const { greyTextId } = this.record;
    return greyTextId && (trans(greyTextId) as string);
  }

  getSubtext(): string | undefined {
    const { subtext } = this.record;
    return subtext ? (trans(subtext) as string) : this.getGreyText();
  }
}
