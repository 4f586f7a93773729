import { splitBetweenLines } from '@/layout/text/splitBetweenLines';
import { getTextLengthEstimate } from '@/layout/text/textWidth';

/** A font size and the lines that fit at this size. */
export interface LineLayout {
  fontSize: number;
  lineArr: string[];
}

interface Options {
  text: string;
  fontFamily: string;
  fontSize: number;
  maxWidth: number;
  /** Largest share by which the font may shrink. */
  maxPercentReduction: number;
  /** Minimum length of a second line, as a share of the width. */
  minSecondLinePercent: number;
  /** Minimum length of the last line, as a share of the line above. */
  minLastLinePercent: number;
}

const STEPS = 20;

/** Returns a layout with two balanced lines if possible, with a smaller font if needed. */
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

/** Yields layouts with a smaller and smaller font, down to the limit. */
function* layOutSmaller(options: Options): Generator<LineLayout> {
  const { fontSize, maxPercentReduction } = options;
  const step = (fontSize * maxPercentReduction) / STEPS;
  for (let index = 1; index <= STEPS; index++) yield layOut(options, fontSize - step * index);
}

function isSecondLineLongEnough(options: Options, { fontSize, lineArr }: LineLayout): boolean {
  const { fontFamily, maxWidth, minSecondLinePercent } = options;
  return getTextLengthEstimate(lineArr[1]!, fontFamily, fontSize) >= maxWidth * minSecondLinePercent;
}

/** Returns two lines with a longer second one. Returns undefined if the text would shrink to one line. */
function tryToRebalance(options: Options): LineLayout | undefined {
  for (const layout of layOutSmaller(options)) {
    if (layout.lineArr.length === 1) return undefined;
    if (layout.lineArr.length === 2 && isSecondLineLongEnough(options, layout)) return layout;
  }
  return undefined;
}

/** Returns the layout with the largest font that fits on two lines, else the one with the fewest lines. */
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

/** Moves words to the last line until it is not much shorter than the line above. */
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
