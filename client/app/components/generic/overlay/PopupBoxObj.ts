import type { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';

export type PopupButtonType = 'ORANGE' | 'SEE-THROUGH';

/** Callers pass translated texts. */
export interface PopupBoxArgs {
  headerText?: string;
  text?: string;
  button1Text?: string;
  button2Text?: string;
  /** Has to close the pop-up. */
  button1OnPress?: () => void;
  button2OnPress?: () => void;
  button1Type?: PopupButtonType;
  button2Type?: PopupButtonType;
  /** Called for a press beside the box, which then doesn't close. */
  backgroundOnPress?: () => void;
  faceId?: string;
  /** "ORANGY" selects the warm backdrop; the default is dark. */
  backdropId?: string;
  textAlign?: 'left' | 'center' | 'right';
  boxId?: string;
  closableOnClickOutside?: boolean;
  inputFieldObj?: InputFieldObj;
}

/** The pop-up box that `gState.popupBoxObj` holds. Its fields are open: the bots press its buttons here. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor assigns every field
export class PopupBoxObj {
  constructor(args: PopupBoxArgs) {
    Object.assign(this, args);
    this.faceId ??= 'HAPPY';
    this.backdropId ??= 'ORANGY';
  }

  getHeaderText = () => this.headerText;
  getText = () => this.text;
  getButton1Text = () => this.button1Text;
  getButton2Text = () => this.button2Text;
  getButton1OnPress = () => this.button1OnPress;
  getButton2OnPress = () => this.button2OnPress;
  getButton1Type = () => this.button1Type;
  getButton2Type = () => this.button2Type;
  getBackgroundOnPress = () => this.backgroundOnPress;
  getFaceId = () => this.faceId;
  getBackdropId = () => this.backdropId;
  getTextAlign = () => this.textAlign;
  getBoxId = () => this.boxId;
  getIfClosableOnClickOutside = () => this.closableOnClickOutside;
  getInputFieldObj = () => this.inputFieldObj;
}
export interface PopupBoxObj extends PopupBoxArgs {}
