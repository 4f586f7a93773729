/** Measured widths are strings by UTF-16 code. `printWidthTable` adds them as numbers by letter. */
type Widths = Record<string, string | number>;

/** Letter widths on this device, as a fraction of the font size, by font family. */
export const measuredLetterLengthData: Record<string, Widths> = {};

export function recordWidth(text: string, fontFamily: string, fontSize: number, width: number): void {
  measuredLetterLengthData[fontFamily] ??= {};
  if (width > 0) {
    measuredLetterLengthData[fontFamily][text.charCodeAt(0)] = (width / text.length / fontSize).toPrecision(
      3,
    );
  }
}

/** Logs the table as source code for the estimates of text widths. */
export function printWidthTable(): void {
  for (const widths of Object.values(measuredLetterLengthData)) {
    for (const [code, width] of Object.entries(widths)) {
      // Numbers are from an earlier call
      if (typeof width === 'string') widths[String.fromCharCode(Number(code))] = Number(width);
    }
  }
  console.log(`export const letterLengthData = ${JSON.stringify(measuredLetterLengthData, null, 2)}`);
}
