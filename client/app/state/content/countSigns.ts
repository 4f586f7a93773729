import type { LanguageUnit } from './LanguageUnit';

/** How many different signs these are. Sentences are none; where there is nothing else, the signs in them count. */
export function countSigns(lus: Iterable<LanguageUnit>): number {
  const different = [...new Set(lus)];
  const sentences = different.filter((lu) => lu.getIfSentence());
  if (sentences.length < different.length) return different.length - sentences.length;
  return new Set(sentences.flatMap((lu) => Object.values(lu.getGlossLUs() ?? {}))).size;
}
