import type { LanguageUnit } from '@/state/content/LanguageUnit';

interface GlossPiece {
  text: string;
  /** The word's sign, if it has one. Alternating colours separate neighbouring signs. */
  lu?: LanguageUnit;
  color?: string;
}

const linkColors = ['#7d0541', '#075e33'];

/** Splits a sentence's gloss into words with a sign of their own and the text between them. */
export function splitCustomGloss(lu: LanguageUnit, gloss: string): GlossPiece[] {
  const links = new Map(Object.entries(lu.getGlossLUs() ?? {}));
  let marked = gloss;
  for (const word of links.keys()) marked = marked.replace(word, () => `[${word}]`);
  const pieces = marked.split(/[[\]]/);
  if (pieces.at(-1) === '') pieces.pop();
  let linkCount = 0;
  return pieces.map((text) => {
    const lu = links.get(text);
    return typeof lu === 'object'
      ? { text, lu, color: linkColors[linkCount++ % linkColors.length] }
      : { text };
  });
}
