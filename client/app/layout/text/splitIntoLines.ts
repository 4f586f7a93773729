import { standardWidth } from '@/layout/units';
import { getTextLengthEstimate } from './textWidth';

const SAFETY_MARGIN = 0.03;
const FALLBACK_FONT_SIZE = 16;
const SHORTEST_UPPER_LINE_FRACTION = 0.3;

interface Options {
  text: string;
  fontFamily?: string | number;
  fontSize: number;
  maxWidth?: number;
  /** Fraction of the width that stays free. */
  splitSafetyMargin?: number;
}

/** Inserts line feeds so that the lines fit and are about equally long. Keeps the text's own line feeds. */
export function splitIntoLines({
  text,
  fontFamily,
  fontSize,
  maxWidth,
  splitSafetyMargin = SAFETY_MARGIN,
}: Options): string {
  if (!fontSize) report('jdiw');
  if (typeof text !== 'string') return '';
  if (text.includes('\n')) return text;
  const size = fontSize || FALLBACK_FONT_SIZE;
  const family = fontFamily || 'Regular';
  const width = (maxWidth || standardWidth()) * (1 - splitSafetyMargin);
  const lines = fillLines(text, width, size, family);
  while (evenOut(lines, width, size, family));
  return lines.join('\n').trim();
}

function fillLines(text: string, width: number, fontSize: number, fontFamily: string | number): string[] {
  const lines: string[] = [];
  let line = '';
  for (const word of text.split(' ')) {
    const longer = `${line} ${word}`;
    if (getTextLengthEstimate(longer, fontFamily, fontSize) > width) {
      lines.push(line);
      line = word;
    } else line = longer;
  }
  if (line) lines.push(line);
  return lines;
}

/** Moves words between neighbouring lines, in one pass. Returns whether a word has moved. */
function evenOut(lines: string[], width: number, fontSize: number, fontFamily: string | number): boolean {
  let hasMoved = false;
  for (let index = 0; index < lines.length - 1; index++) {
    const upper = lines[index]!;
    const lower = lines[index + 1]!;
    if (!movingLineDownSeemsAppropriate(upper, lower, width, fontSize, fontFamily)) continue;
    [lines[index], lines[index + 1]] = moveWordDown(upper, lower).map((line) => line.trim()) as [
      string,
      string,
    ];
    hasMoved = true;
  }
  return hasMoved;
}

function moveWordDown(upper: string, lower: string): [upper: string, lower: string] {
  const words = upper.split(' ');
  const word = words.pop();
  return [words.join(' '), `${word} ${lower}`];
}

/** Whether the last word of the upper line should go to the lower one. */
export function movingLineDownSeemsAppropriate(
  upper: string,
  lower: string,
  width: number,
  fontSize: number,
  fontFamily: string | number,
): boolean {
  const widthOf = (line: string) => getTextLengthEstimate(line, fontFamily, fontSize);
  const [newUpper, newLower] = moveWordDown(upper, lower).map(widthOf) as [number, number];
  if (newLower > width) return false;
  const wasCloser = Math.abs(newUpper - newLower) >= Math.abs(widthOf(upper) - widthOf(lower));
  if (newLower > newUpper && wasCloser) return false;
  return newUpper >= width * SHORTEST_UPPER_LINE_FRACTION;
}
