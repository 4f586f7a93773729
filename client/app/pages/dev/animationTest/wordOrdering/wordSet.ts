import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { fs } from '@/layout/units';

/** The words to put into order. They must differ, because they identify the boxes. */
export const wordSet = ['HELLO', 'MY', 'SIGN', 'NAME'];

const params = { fontFamily: 'normal', fontSize: 14, padding: 32, spareFactor: 1.3, heightFS: 32 };

/** Height of all words and slots. */
export const getTextOptionHeight = () => fs(params.heightFS);

export function getBoxWidth(word: string): number {
  const textWidth = getTextLengthEstimate(word, params.fontFamily, params.fontSize);
  return Math.round(Math.max(getTextOptionHeight(), (textWidth + params.padding) * params.spareFactor));
}
