import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { fs } from '@/layout/units';

/** The words that can be put into order. Each stands here once, so a word is known by its label. */
export const wordSet = ['HELLO', 'MY', 'SIGN', 'NAME'];

const params = { fontFamily: 'normal', fontSize: 14, padding: 32, spareFactor: 1.3, heightFS: 32 };

/** The height of everything in the rows. */
export const getTextOptionHeight = () => fs(params.heightFS);

export function getBoxWidth(word: string): number {
  const textWidth = getTextLengthEstimate(word, params.fontFamily, params.fontSize);
  return Math.round(Math.max(getTextOptionHeight(), (textWidth + params.padding) * params.spareFactor));
}
