/** Widths with three significant digits by UTF-16 code. Printing adds them as numbers by letter. */
type Widths = Record<string, string | number>;

/** How wide letters came out on this device, as a share of the font size, by font family. */
export const measuredLetterLengthData: Record<string, Widths> = {};

export function recordWidth(text: string, fontFamily: string, fontSize: number, width: number): void {
  measuredLetterLengthData[fontFamily] ??= {};
  if (width > 0) {
    measuredLetterLengthData[fontFamily][text.charCodeAt(0)] = (width / text.length / fontSize).toPrecision(
      3,
    );
  }
}

/** Writes the table to the console, in the form of the source that estimates the width of texts. */
export function printWidthTable(): void {
  for (const widths of Object.values(measuredLetterLengthData)) {
    for (const [code, width] of Object.entries(widths)) {
      // The numbers are those of letters that were printed before
      if (typeof width === 'string') widths[String.fromCharCode(Number(code))] = Number(width);
    }
  }
  console.log(`export const letterLengthData = ${JSON.stringify(measuredLetterLengthData, null, 2)}`);
}
