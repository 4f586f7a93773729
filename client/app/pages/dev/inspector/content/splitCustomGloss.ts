import type { LanguageUnit } from '@/state/content/LanguageUnit';

interface GlossPiece {
  text: string;
  /** The sign of this word, where there is one, and a colour that tells it from its neighbours. */
  lu?: LanguageUnit;
  color?: string;
}

const linkColors = ['#7d0541', '#075e33'];

/** The gloss of a sentence in pieces: its words that have a sign of their own, and what stands between them. */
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
