/** Heights and margins of the learn screen in pixels, as computed by `calculateSizeParams`. */
export class SizeParams {
  heightMainSign?: number;
  marginTopUserAnswer?: number;
  marginBottomUserAnswer?: number;
  /** Margin above the header that a wrong answer adds above the learner's answer. */
  marginTopUserAnswerHeader2?: number;
  /** Margin above the option rows or the letter keyboard. */
  marginTopOptionRows?: number;
  marginBottomOptionRows?: number;
  /** Height of everything under the sign and the task header. */
  heightNonSignSection?: number;
  /** Height of the row of picture options. */
  heightOptionRows?: number;
  /** Height of the header inside the task. */
  taskInternalHeaderHeight?: number;
  taskContentPaddingBottom?: number;
  /** Height of the header band above the lesson area, including paddings. */
  learnContentHeader?: number;
  learnContentHeaderPaddingTop?: number;
  learnContentHeaderPaddingBottom?: number;

  getHeightMainSign = () => this.heightMainSign;
  getMarginTopUserAnswer = () => this.marginTopUserAnswer;
  getMarginBottomUserAnswer = () => this.marginBottomUserAnswer;
  getMarginTopUserAnswerHeader2 = () => this.marginTopUserAnswerHeader2;
  getMarginTopOptionRows = () => this.marginTopOptionRows;
  getMarginBottomOptionRows = () => this.marginBottomOptionRows;
  getHeightNonMainLuSection = () => this.heightNonSignSection;
  getHeightOptionRows = () => this.heightOptionRows;
  getTaskInternalHeaderHeight = () => this.taskInternalHeaderHeight;
  getTaskContentPaddingBottom = () => this.taskContentPaddingBottom;
  getLearnContentHeader = () => this.learnContentHeader;
  getLearnContentHeaderPaddingTop = () => this.learnContentHeaderPaddingTop;
  getLearnContentHeaderPaddingBottom = () => this.learnContentHeaderPaddingBottom;

  setHeightMainSign(height: number): void {
    this.heightMainSign = height;
  }
  setMarginTopUserAnswer(height: number): void {
    this.marginTopUserAnswer = height;
  }
  setMarginBottomUserAnswer(height: number): void {
    this.marginBottomUserAnswer = height;
  }
  setMarginTopUserAnswerHeader2(height: number): void {
    this.marginTopUserAnswerHeader2 = height;
  }
  setMarginTopOptionRows(height: number): void {
    this.marginTopOptionRows = height;
  }
  setMarginBottomOptionRows(height: number): void {
    this.marginBottomOptionRows = height;
  }
  setHeightNonMainLuSection(height: number): void {
    this.heightNonSignSection = height;
  }
  setHeightOptionRows(height: number): void {
    this.heightOptionRows = height;
  }
  setTaskInternalHeaderHeight(height: number): void {
    this.taskInternalHeaderHeight = height;
  }
  setTaskContentPaddingBottom(height: number): void {
    this.taskContentPaddingBottom = height;
  }
  setLearnContentHeader(height: number): void {
    this.learnContentHeader = height;
  }

  /** Increases the padding and the height of the band. */
  incrementLearnContentHeaderPaddingTop(amount: number): void {
    this.learnContentHeaderPaddingTop = (this.learnContentHeaderPaddingTop ?? 0) + amount;
    this.learnContentHeader = (this.learnContentHeader ?? 0) + amount;
  }

  incrementLearnContentHeaderPaddingBottom(amount: number): void {
    this.learnContentHeaderPaddingBottom = (this.learnContentHeaderPaddingBottom ?? 0) + amount;
    this.learnContentHeader = (this.learnContentHeader ?? 0) + amount;
  }
}
