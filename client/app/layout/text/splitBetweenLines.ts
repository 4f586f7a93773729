import { getTextLengthEstimate } from './textWidth';

interface Font {
  fontFamily: string | number;
  fontSize: number;
}

const ORPHAN_MAX_CHARACTERS = 4;
const ORPHAN_MAX_WIDTH_FRACTION = 0.15;
/** Tolerance for a line that takes back an orphaned word. */
const JOINED_LINE_TOLERANCE = 1.05;

class Line {
  text = '';
  width = 0;

  add(word: string, wordWidth: number, spaceWidth: number): void {
    const isEmpty = this.width === 0;
    this.text += isEmpty ? word : ` ${word}`;
    this.width += isEmpty ? wordWidth : spaceWidth + wordWidth;
  }
}

/** Splits a text in two: the words that fit into the first line with one more space, and the rest. */
export function splitBetween2Lines({
  str,
  maxWidth,
  fontFamily,
  fontSize,
}: { str: string; maxWidth: number } & Font) {
  if (typeof str !== 'string') {
    console.log(str);
    throw new Error('035bc3f14f');
  }
  if (!str) throw new Error('49afa21ccc');
  const spaceWidth = getTextLengthEstimate(' ', fontFamily, fontSize);
  const first = new Line();
  const rest = new Line();
  let isFull = false;
  for (const word of str.split(' ')) {
    const wordWidth = getTextLengthEstimate(word, fontFamily, fontSize);
    isFull ||= first.width + wordWidth + spaceWidth > maxWidth;
    (isFull ? rest : first).add(word, wordWidth, spaceWidth);
  }
  return { line1: first.text, length1: first.width, line2: rest.text, length2: rest.width };
}

/** Wraps a text into lines. The first line can have another width, and is empty if no word fits. */
export function splitBetweenLines({
  str,
  maxWidth,
  widthLeftLine1,
  ...font
}: { str: string; maxWidth: number; widthLeftLine1?: number } & Font): string[] {
  const lines: string[] = [];
  let rest = str;
  while (true) {
    const isFirst = lines.length === 0;
    const cut = splitBetween2Lines({ str: rest, maxWidth: (isFirst && widthLeftLine1) || maxWidth, ...font });
    if (cut.line1 || isFirst) lines.push(cut.line1);
    if (!cut.line2) break;
    const nothingFits = !isFirst && cut.line2 === rest;
    if (cut.length2 <= maxWidth || nothingFits) {
      lines.push(cut.line2);
      break;
    }
    rest = cut.line2;
  }
  return fixOrphanedLines(lines, maxWidth, font);
}

/** Moves a word down to a short word that is alone on its line, or that word back up. */
export function fixOrphanedLines(lines: string[], maxWidth: number, font: Font): string[] {
  const widthOf = (text: string) => getTextLengthEstimate(text, font.fontFamily, font.fontSize);
  const fixed = [...lines];
  for (let index = fixed.length - 1; index > 0; index--) {
    if (!isOrphanedLine(fixed[index]!, maxWidth, font)) continue;
    const orphan = fixed[index]!.trim();
    const above = fixed[index - 1]!.trim();
    const wordsAbove = above.split(' ');
    const withCompany = `${wordsAbove.at(-1)} ${orphan}`;
    const joined = `${above} ${orphan}`;
    if (wordsAbove.length > 1 && widthOf(withCompany) <= maxWidth) {
      fixed.splice(index - 1, 2, wordsAbove.slice(0, -1).join(' '), withCompany);
    } else if (widthOf(joined) <= maxWidth * JOINED_LINE_TOLERANCE) {
      fixed.splice(index - 1, 2, joined);
    }
  }
  return fixed;
}

export function isOrphanedLine(line: string, maxWidth: number, { fontFamily, fontSize }: Font): boolean {
  const word = line.trim();
  if (!word || word.includes(' ')) return false;
  if (word.length <= ORPHAN_MAX_CHARACTERS) return true;
  return getTextLengthEstimate(word, fontFamily, fontSize) < maxWidth * ORPHAN_MAX_WIDTH_FRACTION;
}
