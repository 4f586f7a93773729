import { findWord } from './lexicon';
import type { SignText } from './readSigns';

/** Returns the entries of the lexicon that a gloss uses, for hashes. */
export const describeGloss = (gloss: string): unknown[] =>
  gloss.split(/\s+/).map((word) => describeWord(word));

const describeWord = (word: string): unknown => describeSign(findWord(word).sign);

function describeSign(sign: SignText | null): unknown {
  if (!sign) return null;
  const { moments, face, firstFace, isThing, parts } = sign;
  return [moments, face, firstFace, isThing, parts?.map(describeWord)];
}
