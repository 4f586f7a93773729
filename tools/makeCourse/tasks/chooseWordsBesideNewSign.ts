import type { Sign } from '../source/SignBook';
import type { Stock } from './Stock';

const CHOICE_COUNT = 2;
/** So many letters more or less tell as much as being of another kind. */
const LETTERS_PER_KIND = 12;

/**
 * A new sign is shown with its translation and one other word that the learner knows. It is of the same theme whenever there
 * is such a word, and best from an earlier lesson: beside a word of the minute before, nobody would have to look at the sign.
 * Only the first letters, say, have none but those that are still to come.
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
