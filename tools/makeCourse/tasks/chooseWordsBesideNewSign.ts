import type { Sign } from '../source/SignBook';
import type { Stock } from './Stock';

const CHOICE_COUNT = 2;
/** A difference of this many letters is as revealing as another kind of sign. */
const LETTERS_PER_KIND = 12;

/**
 * Returns candidates for the wrong word beside a new sign: known words, if possible of the same theme and
 * from an earlier lesson, because a word that was just taught would be ruled out without the clip. Only the first
 * signs, such as letters, use words that are still to come.
 */
export function chooseWordsBesideNewSign(
  sign: Sign,
  signs: { earlier: Sign[]; justTaught: Sign[]; toCome: Sign[] },
  used: Set<string>,
  stock: Stock,
): string[] {
  const getDistance = (other: Sign): number =>
    (used.has(other.texts[0]!) ? 1 : 0) +
    (signs.justTaught.includes(other) ? 1 : 0) +
    Math.abs(other.texts[0]!.length - sign.texts[0]!.length) / LETTERS_PER_KIND -
    stock.getNearness(sign, other);
  const canStandBeside = (other: Sign): boolean =>
    other.kind === sign.kind &&
    getEndMark(other) === getEndMark(sign) &&
    !stock.areAlike(other.gloss, sign.gloss) &&
    !other.texts.some((text) => sign.texts.includes(text));
  const known = [...signs.earlier, ...signs.justTaught].filter(canStandBeside);
  const ofTheme = known.filter((other) => stock.getSharedTheme(sign, other) > 0);
  const candidates = [ofTheme, known, signs.toCome.filter(canStandBeside)].find(({ length }) => length > 0);
  return (candidates ?? [])
    .map((other) => ({ text: other.texts[0]!, distance: getDistance(other) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, CHOICE_COUNT)
    .map(({ text }) => text);
}

const getEndMark = ({ texts }: Sign): string | undefined => texts[0]!.match(/[.?!]$/)?.[0];
