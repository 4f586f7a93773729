import { execIfFun, type OrFunction } from '@/navFlow/execIfFun';
import type { PageName } from '@/navFlow/pageNames';
import type { Topic } from '@/state/core/topics';
import type { TextId } from '@/texts/table';

interface ButtonSettingsArgs {
  /** Shown untranslated. Wins over `textId`, which then only names the button. */
  text?: OrFunction<string>;
  textId?: OrFunction<TextId>;
  buttonId?: string;
  /** The page that a press opens when there is no `onPress`. */
  goTo?: PageName;
  /** Null means that a press does nothing. */
  onPress?: (() => void) | null;
  textOnly?: OrFunction<boolean>;
  /** The button re-renders on these topics. */
  subTo?: Topic | Topic[];
  inactive?: OrFunction<boolean>;
  allowPressWhenInactive?: OrFunction<boolean>;
  makeOrange?: OrFunction<boolean>;
  makeBlue?: OrFunction<boolean>;
  makeYellow?: OrFunction<boolean>;
  /** Evaluated once, when the settings are created. */
  hide?: OrFunction<boolean>;
}

/** Describes one button of a page. Functions in the record are called at every render. */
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
