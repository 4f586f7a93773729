import type { GlossToken } from '@/state/content/data/contentRecords';

/** Groups of letters that beginners confuse. */
export const similarLetters = ['AEMNST', 'DFZ', 'GHQP', 'KPVUR', 'IJY', 'COD', 'LGX', 'UVWRH', 'BEF'];

/** Returns how similar two fingerspelled words look, from 0 to 2. The first letter counts most. */
export function getSpellingNearness(gloss: GlossToken, otherGloss: GlossToken): number {
  const [letters, others] = [gloss.split('-'), otherGloss.split('-')];
  const nearness = letters.map((letter, index) => getLetterNearness(letter, others[index]));
  const sum = nearness.reduce((total, value) => total + value, 0);
  return nearness[0]! + sum / Math.max(letters.length, others.length);
}

function getLetterNearness(letter: string, other: string | undefined): number {
  if (letter === other) return 1;
  const isSimilar = other && similarLetters.some((group) => group.includes(letter) && group.includes(other));
  return isSimilar ? 0.7 : 0;
}
