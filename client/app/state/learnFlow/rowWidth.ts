/** What a row of answer buttons holds, counted in characters. */
export const ROW_WIDTH = 35;

/** What a button with the text takes of it. */
export function getButtonWidth(text: string): number {
  return text.length + 4;
}
