/** One choice of a list of modal options. */
export interface ModalOption {
  /** Already translated. */
  text: string;
  fun: () => void;
}

/** The list of choices that `gState.modalOptionObj` holds. It is shown with a Cancel button under it. */
export class ModalOptionsObj {
  constructor(private readonly options: ModalOption[]) {}

  getOptions(): ModalOption[] {
    return this.options;
  }

  /** The usual dark one. */
  getBackdropId(): null {
    return null;
  }
}
