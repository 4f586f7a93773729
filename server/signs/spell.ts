import { handshapes, moved, pointing, relaxed, rest, type Sign } from './handshapes';
import type { Stop } from './moveHand';

const seconds = {
  move: 0.2,
  /** Along the way of J and Z, between two turns. */
  stroke: 0.17,
  toRest: 0.4,
  atRest: 0.3,
  /** The first and the last sign of a word stand longer. */
  wordEdge: 0.12,
  pause: 0.12,
  single: 0.9,
};

/** Signs a gloss: numbers up to ten as numbers, pointing as pointing, all else letter by letter. */
export function spell(gloss: string, lettersPerSecond: number): Stop[] {
  const hold = Math.max(0.1, 1 / lettersPerSecond - seconds.move);
  const words = getWords(gloss);
  const stops: Stop[] = [];
  for (const [i, word] of words.entries()) {
    if (i > 0) stops.push({ hand: relaxed, move: seconds.move, hold: seconds.pause });
    const isSingle = words.length === 1 && word.length === 1;
    for (const [j, sign] of word.entries()) {
      const isDoubled = j > 0 && sign === word[j - 1];
      const isAtEdge = j === 0 || j === word.length - 1;
      const path = Array.isArray(sign) ? sign : [isDoubled ? moved(sign, [-28, 0, 0]) : sign];
      stops.push(
        ...path.map((hand, step) => ({
          hand,
          move: step === 0 ? seconds.move : seconds.stroke,
          hold:
            step < path.length - 1 ? 0 : hold + (isSingle ? seconds.single : isAtEdge ? seconds.wordEdge : 0),
        })),
      );
    }
  }
  return [...stops, { hand: rest, move: seconds.toRest, hold: seconds.atRest }];
}

/** "HELP-me" becomes the letters of HELP and then a finger that points at the signer. */
function getWords(gloss: string): Sign[][] {
  return gloss.split(/\s+/).flatMap((token) => {
    const text = token.replace(/[?!.,]+$/, '');
    if (Object.hasOwn(pointing, text)) return [[pointing[text]!]];
    const parts = text.split('-');
    const words = parts.every((part) => part.length === 1) ? [parts.join('')] : parts;
    return words.flatMap((word) => {
      if (Object.hasOwn(pointing, word)) return [[pointing[word]!]];
      if (word === '10') return [[handshapes['10']!]];
      const letters = [...word.normalize('NFD').toUpperCase()]
        .map((letter) => handshapes[letter])
        .filter((sign) => sign !== undefined);
      return letters.length ? [letters] : [];
    });
  });
}
