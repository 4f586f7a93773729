import type { GlossToken } from '@/state/content/data/contentRecords';

/**
 * Takes the known signs out of a gloss until none is left in it. A sign that is made twice is taken twice. When nothing
 * is left, the signs explain the whole sentence.
 */
export function takeSignsOutOfGloss(
  gloss: string,
  signs: GlossToken[],
): { taken: GlossToken[]; rest: string } {
  const taken: GlossToken[] = [];
  let rest = gloss;
  for (let before = ''; rest !== before; ) {
    before = rest;
    for (const sign of signs) {
      if (!sign || !rest.includes(sign)) continue;
      rest = rest.replace(sign, '');
      taken.push(sign);
    }
  }
  return { taken, rest: rest.trim() };
}
