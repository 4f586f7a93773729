/**
 * Heights and margins of the learn screen for the element on it, in pixels. Each size pass makes a new record and sets
 * what the element needs.
 */
export class SizeParams {
  heightMainSign?: number;
  marginTopUserAnswer?: number;
  marginBottomUserAnswer?: number;
  /** Over the header that a wrong answer brings, above the learner's own answer. */
  marginTopUserAnswerHeader2?: number;
  /** Over the option rows or the letter keyboard. */
  marginTopOptionRows?: number;
  marginBottomOptionRows?: number;
  /** Everything under the sign and the task header. */
  heightNonSignSection?: number;
  /** The row of picture options. */
  heightOptionRows?: number;
  /** The header that is drawn inside the task. */
  taskInternalHeaderHeight?: number;
  taskContentPaddingBottom?: number;
  /** The band over the learn content, paddings included. */
  learnContentHeader?: number;
  learnContentHeaderPaddingTop?: number;
  learnContentHeaderPaddingBottom?: number;

  getHeightMainSign(): number | undefined {
    return this.heightMainSign;
  }
  setHeightMainSign(height: number): void {
    this.heightMainSign = height;
  }

  getMarginTopUserAnswer(): number | undefined {
    return this.marginTopUserAnswer;
  }
  setMarginTopUserAnswer(height: number): void {
    this.marginTopUserAnswer = height;
  }

  getMarginBottomUserAnswer(): number | undefined {
    return this.marginBottomUserAnswer;
  }
  setMarginBottomUserAnswer(height: number): void {
    this.marginBottomUserAnswer = height;
  }

  getMarginTopUserAnswerHeader2(): number | undefined {
    return this.marginTopUserAnswerHeader2;
  }
  setMarginTopUserAnswerHeader2(height: number): void {
    this.marginTopUserAnswerHeader2 = height;
  }

  getMarginTopOptionRows(): number | undefined {
    return this.marginTopOptionRows;
  }
  setMarginTopOptionRows(height: number): void {
    this.marginTopOptionRows = height;
  }

  getMarginBottomOptionRows(): number | undefined {
    return this.marginBottomOptionRows;
  }
  setMarginBottomOptionRows(height: number): void {
    this.marginBottomOptionRows = height;
  }

  getHeightNonMainLuSection(): number | undefined {
    return this.heightNonSignSection;
  }
  setHeightNonMainLuSection(height: number): void {
    this.heightNonSignSection = height;
  }

  getHeightOptionRows(): number | undefined {
    return this.heightOptionRows;
  }
  setHeightOptionRows(height: number): void {
    this.heightOptionRows = height;
  }

  getTaskInternalHeaderHeight(): number | undefined {
    return this.taskInternalHeaderHeight;
  }
  setTaskInternalHeaderHeight(height: number): void {
    this.taskInternalHeaderHeight = height;
  }

  getTaskContentPaddingBottom(): number | undefined {
    return this.taskContentPaddingBottom;
  }
  setTaskContentPaddingBottom(height: number): void {
    this.taskContentPaddingBottom = height;
  }

  getLearnContentHeader(): number | undefined {
    return this.learnContentHeader;
  }
  setLearnContentHeader(height: number): void {
    this.learnContentHeader = height;
  }

  getLearnContentHeaderPaddingTop(): number | undefined {
    return this.learnContentHeaderPaddingTop;
  }
  /** Makes the padding larger, and the band with it. */
  incrementLearnContentHeaderPaddingTop(amount: number): void {
    this.learnContentHeaderPaddingTop = (this.learnContentHeaderPaddingTop ?? 0) + amount;
    this.learnContentHeader = (this.learnContentHeader ?? 0) + amount;
  }

  getLearnContentHeaderPaddingBottom(): number | undefined {
    return this.learnContentHeaderPaddingBottom;
  }
  incrementLearnContentHeaderPaddingBottom(amount: number): void {
    this.learnContentHeaderPaddingBottom = (this.learnContentHeaderPaddingBottom ?? 0) + amount;
    this.learnContentHeader = (this.learnContentHeader ?? 0) + amount;
  }
}
