import type { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';

export type PopupButtonType = 'ORANGE' | 'SEE-THROUGH';

/** All texts are shown as passed: callers translate them. */
export interface PopupBoxArgs {
  headerText?: string;
  text?: string;
  button1Text?: string;
  button2Text?: string;
  /** The pop-up stays until a handler takes it away. */
  button1OnPress?: () => void;
  button2OnPress?: () => void;
  button1Type?: PopupButtonType;
  button2Type?: PopupButtonType;
  /** Called for a press beside the box, in place of any closing. */
  backgroundOnPress?: () => void;
  faceId?: string;
  /** "ORANGY" gives the warm backdrop, anything else the dark one. */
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
