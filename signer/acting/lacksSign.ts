import { findWord } from '../lexicon/lexicon';
import { getSpelled } from './spellWord';

export const hasSign = (gloss: string): boolean => gloss.split(/\s+/).some((word) => findWord(word).sign);

/**
 * Returns whether a word is fingerspelled because the lexicon lacks its sign. Names, glossed as M-I-A, are meant to be
 * spelled.
 */
export const lacksSign = (gloss: string): boolean =>
  gloss.split(/\s+/).some((word) => /\p{L}{2}/u.test(getSpelled(word)) && !findWord(word).sign);
