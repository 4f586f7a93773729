import { findWord } from './lexicon';
import type { SignText } from './readSigns';

/** All that the lexicon says about the signs of a gloss. */
export const describeGloss = (gloss: string): unknown[] =>
  gloss.split(/\s+/).map((word) => describeWord(word));

const describeWord = (word: string): unknown => describeSign(findWord(word).sign);

function describeSign(sign: SignText | null): unknown {
  if (!sign) return null;
  const { moments, face, firstFace, isThing, parts } = sign;
  return [moments, face, firstFace, isThing, parts?.map(describeWord)];
}
