import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { cw, fs, standardWidth, widthMainLearnContent } from '@/layout/units';
import { getGlossOptionHeightCW, getGlossOptionWidth } from './optionSizes';

const { answerSizing, holeAnswer } = taskLayoutParams.FILL_IN_GLOSS_HOLE;
const FONT_FAMILY = 'normal';

interface GlossWithHole {
  preHoleText: string;
  postHoleText: string;
  /** An empty string while no sign is picked. */
  holeText: string;
  spaceFollowsHole: boolean;
}

interface SizedGlossWithHole extends GlossWithHole {
  fontSizeFS: number;
  /** Scale factor. */
  sf: number;
}

export interface GlossHoleSizing {
  sf: number;
  fontSizeFS: number;
  /** Height of one line. */
  buttonHeightCW: number;
  /** Height of all lines. */
  answerRowHeightPx: number;
}

/** A word, a run of blanks, or the hole. */
export type GlossHoleItem = { type: 'text'; text: string } | { type: 'hole' };

/** Splits a gloss at its "[]". Without one, the hole comes last. */
export function splitAtHole(gloss: string) {
  const [preHoleText = '', postHoleText = ''] = gloss.split('[]').map((text) => text.trim());
  return { preHoleText, postHoleText, spaceFollowsHole: gloss.includes('] ') };
}

/** Shrinks a gloss sentence with its empty hole until it has room to spare on one line, or would be too small to read. */
export function getGlossHoleAnswerSizing(gloss: GlossWithHole): GlossHoleSizing {
  let sf = 1;
  for (let pass = 0; pass < answerSizing.iterationsMax; pass++) {
    const shrinkFactor = getShrinkFactor(gloss, sf);
    if (shrinkFactor === 1) break;
    sf = Math.max(sf * shrinkFactor, answerSizing.scaleMin);
  }
  const fontSizeFS = answerSizing.fontSizeInitialFS * sf;
  const buttonHeightCW = getGlossOptionHeightCW(sf);
  const lines = getGlossHoleAnswerLines({ ...gloss, fontSizeFS, sf });
  return { sf, fontSizeFS, buttonHeightCW, answerRowHeightPx: cw(buttonHeightCW) * lines.length };
}

function getShrinkFactor({ preHoleText, postHoleText }: GlossWithHole, sf: number): number {
  const fontSize = answerSizing.fontSizeInitialFS * sf;
  const width =
    getTextLengthEstimate(preHoleText, FONT_FAMILY, fontSize) +
    getTextLengthEstimate(postHoleText, FONT_FAMILY, fontSize) +
    fs(holeAnswer.lineLengthMinFS) * sf;
  if (width > standardWidth()) return answerSizing.shrinkMultiplierTooWide;
  if (width > standardWidth() * answerSizing.softThresholdFraction) return answerSizing.shrinkMultiplierSoft;
  return 1;
}

/** Wraps the sentence into lines of words, blanks and the hole. No line starts or ends with a blank. */
export function getGlossHoleAnswerLines(gloss: SizedGlossWithHole): GlossHoleItem[][] {
  const maxWidth = widthMainLearnContent();
  const lines: GlossHoleItem[][] = [[]];
  let lineWidth = 0;
  for (const item of [...getTokens(gloss.preHoleText), hole, ...getTokens(gloss.postHoleText)]) {
    const width = Math.min(getItemWidth(item, gloss), maxWidth);
    if (lineWidth > 0 && lineWidth + width > maxWidth) {
      lines.push([]);
      lineWidth = 0;
    }
    if (lineWidth === 0 && isBlank(item)) continue;
    lines.at(-1)!.push(item);
    lineWidth += width;
  }
  return lines.map(withoutBlanksAtEnd).filter((line) => line.length > 0);
}

const hole: GlossHoleItem = { type: 'hole' };

function getTokens(text: string): GlossHoleItem[] {
  return (text.match(/\s+|\S+/g) ?? []).map((token) => ({ type: 'text', text: token }));
}

function isBlank(item: GlossHoleItem): boolean {
  return item.type === 'text' && !item.text.trim();
}

function withoutBlanksAtEnd(line: GlossHoleItem[]): GlossHoleItem[] {
  return line.slice(0, line.findLastIndex((item) => !isBlank(item)) + 1);
}

function getItemWidth(
  item: GlossHoleItem,
  { holeText, spaceFollowsHole, fontSizeFS, sf }: SizedGlossWithHole,
) {
  if (item.type === 'text') return getTextLengthEstimate(item.text, FONT_FAMILY, fs(fontSizeFS));
  const padding = cw(holeAnswer.paddingHorizontalAroundHoleCW * sf);
  const chipWidth = holeText
    ? getGlossOptionWidth({ text: holeText, sf, includeHorizontalMargins: false })
    : fs(holeAnswer.lineLengthMinFS) * sf;
  return chipWidth + padding * (spaceFollowsHole ? 2 : 1);
}
