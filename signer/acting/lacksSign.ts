import { findWord } from '../lexicon/lexicon';
import { getSpelled } from './spellWord';

export const hasSign = (gloss: string): boolean => gloss.split(/\s+/).some((word) => findWord(word).sign);

/** Whether a word is spelled because the lexicon lacks its sign. Names are glossed as M-I-A and meant to be spelled. */
export const lacksSign = (gloss: string): boolean =>
  gloss.split(/\s+/).some((word) => /\p{L}{2}/u.test(getSpelled(word)) && !findWord(word).sign);
