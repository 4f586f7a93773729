import { getAlikeTest } from '@/state/content/getAlikeTest';
import { getEndingFace } from '../../signer/acting/endings';
import { getParts } from '../../signer/acting/performWord';
import { findWord } from '../../signer/lexicon/lexicon';
import type { CourseBook } from './CourseBook';

/** Finds different signs that look the same. Matching them with their translations would be guessing. */
export function checkLooks(book: CourseBook): void {
  const areAlike = getAlikeTest(book.tables.alike);
  const earlier = new Map<string, string>();
  for (const lu of Object.values(book.signs)) {
    if (!lu.getIfWord() || !lu.gloss) continue;
    const complain = book.at('LUs', lu.id);
    const looks = Object.values(typeof lu.gloss === 'string' ? [lu.gloss] : lu.gloss).map(describeLook);
    if (new Set(looks).size < looks.length)
      complain('has a variant that looks the same. Is its gloss misspelled?');
    const [look] = looks;
    if (!look) continue;
    const gloss = lu.getCustomGloss()!;
    const twin = earlier.get(look);
    if (!twin) earlier.set(look, gloss);
    else if (!areAlike(twin, gloss))
      complain(`is signed like ${twin}. Write both in one line of alike.md, or sign one otherwise.`);
  }
}

function describeLook(gloss: string): string | undefined {
  const { sign, endings } = findWord(gloss);
  if (!sign) return undefined;
  const parts = getParts(sign, endings).map(({ moments, face }) => [moments, face]);
  return JSON.stringify([parts, sign.face, getEndingFace(endings, [])]);
}
