import { splitBetweenLines } from '@/layout/text/splitBetweenLines';
import { getTextLengthEstimate } from '@/layout/text/textWidth';

/** The font size to draw with, and the lines. */
export interface LineLayout {
  fontSize: number;
  lineArr: string[];
}

interface Options {
  text: string;
  fontFamily: string;
  fontSize: number;
  maxWidth: number;
  /** The font may shrink by this share. */
  maxPercentReduction: number;
  /** Share of the width from which a second line is long enough. */
  minSecondLinePercent: number;
  /** Share of the line above from which the last line is long enough. */
  minLastLinePercent: number;
}

const STEPS = 20;

/** Looks for two balanced lines, with a somewhat smaller font if need be. */
export function calculateOptimalLayout(options: Options): LineLayout {
  const full = layOut(options, options.fontSize);
  return rebalanceLastLine(options, findLayout(options, full));
}

function findLayout(options: Options, full: LineLayout): LineLayout {
  const count = full.lineArr.length;
  if (count === 1 || (count === 2 && isSecondLineLongEnough(options, full))) return full;
  return (count === 2 ? tryToRebalance(options) : tryToReduceLineCount(options, count)) ?? full;
}

function layOut({ text, fontFamily, maxWidth }: Options, fontSize: number): LineLayout {
  return { fontSize, lineArr: splitBetweenLines({ str: text, fontFamily, fontSize, maxWidth }) };
}

/** Layouts with an ever smaller font, down to the limit. */
function* layOutSmaller(options: Options): Generator<LineLayout> {
  const { fontSize, maxPercentReduction } = options;
  const step = (fontSize * maxPercentReduction) / STEPS;
  for (let index = 1; index <= STEPS; index++) yield layOut(options, fontSize - step * index);
}

function isSecondLineLongEnough(options: Options, { fontSize, lineArr }: LineLayout): boolean {
  const { fontFamily, maxWidth, minSecondLinePercent } = options;
  return getTextLengthEstimate(lineArr[1]!, fontFamily, fontSize) >= maxWidth * minSecondLinePercent;
}

/** Two lines with a longer second one. A text that would come down to one line stays as it is. */
function tryToRebalance(options: Options): LineLayout | undefined {
  for (const layout of layOutSmaller(options)) {
    if (layout.lineArr.length === 1) return undefined;
    if (layout.lineArr.length === 2 && isSecondLineLongEnough(options, layout)) return layout;
  }
  return undefined;
}

/** The largest font that gives two lines, or else the fewest lines that can be had. */
function tryToReduceLineCount(options: Options, count: number): LineLayout | undefined {
  let best: LineLayout | undefined;
  for (const layout of layOutSmaller(options)) {
    const newCount = layout.lineArr.length;
    if (newCount === 1 || newCount >= (best?.lineArr.length ?? count)) continue;
    best = layout;
    if (newCount === 2) break;
  }
  return best;
}

/** Moves words down until the last line is not much shorter than the one above it. */
function rebalanceLastLine(options: Options, layout: LineLayout): LineLayout {
  const { fontFamily, maxWidth, minLastLinePercent } = options;
  const widthOf = (line: string) => getTextLengthEstimate(line, fontFamily, layout.fontSize);
  const lineArr = [...layout.lineArr];
  while (lineArr.length > 1) {
    const [above, last] = lineArr.slice(-2) as [string, string];
    const words = above.split(' ');
    if (widthOf(last) >= widthOf(above) * minLastLinePercent || words.length === 1) break;
    const longerLast = `${words.pop()} ${last}`;
    if (widthOf(longerLast) > maxWidth) break;
    lineArr.splice(-2, 2, words.join(' '), longerLast);
  }
  return { ...layout, lineArr };
}
