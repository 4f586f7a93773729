import { handshapes, moved, pointing, relaxed, rest, type Sign } from '../body/handshapes';
import type { Stop } from './moveHand';

const seconds = {
  move: 0.2,
  /** Along the way of J and Z: before it begins, and from turn to turn. */
  beforeStroke: 0.1,
  stroke: 0.17,
  /** How much longer the first and the last sign of a word stand, and one that stands alone. */
  atEdge: 0.12,
  alone: 0.9,
  betweenWords: 0.12,
  toRest: 0.4,
  atRest: 0.3,
};
/** In a sentence, the learner knows what can come. */
const sentenceIsFasterBy = 1.6;

/** Signs a gloss: numbers up to ten as numbers, pointing as pointing, all else letter by letter. */
export function spell(gloss: string, lettersPerSecond: number): Stop[] {
  const words = getWords(gloss);
  const speed = lettersPerSecond * (words.length > 2 ? sentenceIsFasterBy : 1);
  const hold = Math.max(0.1, 1 / speed - seconds.move);
  const pause = { hand: relaxed, move: seconds.move, hold: seconds.betweenWords };
  const stops = words.flatMap((word, i) => {
    const signs = word.flatMap((sign, j) => {
      const isAlone = words.length === 1 && word.length === 1;
      const isAtEdge = j === 0 || j === word.length - 1;
      const extra = isAlone ? seconds.alone : isAtEdge ? seconds.atEdge : 0;
      return show(sign, hold + extra, sign === word[j - 1]);
    });
    return i > 0 ? [pause, ...signs] : signs;
  });
  return [...stops, { hand: rest, move: seconds.toRest, hold: seconds.atRest }];
}

/** Whether the gloss names a sign that is shown by its letters, because nobody has filmed it. */
export function hasSpelledWord(gloss: string): boolean {
  const parts = gloss.split(/\s+/).flatMap((token) => {
    const text = token.replace(/[?!.,]+$/, '');
    return Object.hasOwn(pointing, text) ? [] : text.split('-');
  });
  return parts.some((part) => /\p{L}{2}/u.test(part) && !Object.hasOwn(pointing, part));
}

/** The second of two equal letters slides aside. */
function show(sign: Sign, hold: number, isDoubled: boolean): Stop[] {
  if (!Array.isArray(sign)) {
    return [{ hand: isDoubled ? moved(sign, [-28, 0, 0]) : sign, move: seconds.move, hold }];
  }
  return sign.map((hand, i) => ({
    hand,
    move: i === 0 ? seconds.move : seconds.stroke,
    hold: i === 0 ? seconds.beforeStroke : i < sign.length - 1 ? 0 : hold,
  }));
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
