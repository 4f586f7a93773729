import { execIfFun, type OrFunction } from '@/navFlow/execIfFun';
import type { PageName } from '@/navFlow/pageNames';
import type { Topic } from '@/state/core/topics';
import type { TextId } from '@/texts/table';

interface ButtonSettingsArgs {
  /** Shown as it is. Wins over `textId`, which then only names the button. */
  text?: OrFunction<string>;
  textId?: OrFunction<TextId>;
  buttonId?: string;
  /** Where a press leads when there is no `onPress`. */
  goTo?: PageName;
  /** Null means that a press does nothing. */
  onPress?: (() => void) | null;
  textOnly?: OrFunction<boolean>;
  /** Topics on which the button asks its functions again. */
  subTo?: Topic | Topic[];
  inactive?: OrFunction<boolean>;
  allowPressWhenInactive?: OrFunction<boolean>;
  makeOrange?: OrFunction<boolean>;
  makeBlue?: OrFunction<boolean>;
  makeYellow?: OrFunction<boolean>;
  /** Asked once, when the settings are made. */
  hide?: OrFunction<boolean>;
}

/** One button of a page, as a record. Functions in it are asked whenever the button is drawn. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor assigns the fields that are given
export class ButtonSettings {
  constructor(args: ButtonSettingsArgs) {
    Object.assign(this, args);
    this.hide = execIfFun(args.hide);
  }

  getText = () => execIfFun(this.text);
  getTextId = () => execIfFun(this.textId);
  getGoTo = () => this.goTo;
  getOnPress = () => this.onPress;
  getIfTextOnly = () => execIfFun(this.textOnly) ?? false;
  getSubToParam = () => this.subTo;
  getIfInactive = () => this.inactive;
  getAllowPressWhenInactive = () => execIfFun(this.allowPressWhenInactive) ?? false;
  getIfToMakeOrange = () => execIfFun(this.makeOrange) ?? false;
  getIfToMakeBlue = () => execIfFun(this.makeBlue) ?? false;
  getIfToMakeYellow = () => execIfFun(this.makeYellow) ?? false;
  getIfToHide = () => execIfFun(this.hide) ?? false;
}
export interface ButtonSettings extends ButtonSettingsArgs {}
