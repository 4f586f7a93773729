export interface ModalOption {
  /** A translated text. */
  text: string;
  fun: () => void;
}

/** The type of `gState.modalOptionObj`: a list of options, shown with a Cancel button. */
export class ModalOptionsObj {
  constructor(private readonly options: ModalOption[]) {}

  getOptions(): ModalOption[] {
    return this.options;
  }

  /** Null: the default, dark backdrop. */
  getBackdropId(): null {
    return null;
  }
}
