import type { Sign } from '../source/SignBook';
import type { Stock } from './Stock';

const CHOICE_COUNT = 2;
/** So many letters more or less tell as much as being of another kind. */
const LETTERS_PER_KIND = 12;

/**
 * A new sign is shown with its translation and one other word. It is one of the nearest that the learner met in an earlier
 * lesson: beside a word of the minute before, nobody would have to look at the sign. Only the first letters, say, have no
 * others. The first of the given lists that has any decides. One that was used in the lesson has to be much nearer.
 */
export function chooseWordsBesideNewSign(
  sign: Sign,
  lists: Sign[][],
  used: Set<string>,
  stock: Stock,
): string[] {
  const getDistance = (other: Sign): number =>
    (used.has(other.texts[0]!) ? 1 : 0) +
    Math.abs(other.texts[0]!.length - sign.texts[0]!.length) / LETTERS_PER_KIND -
    stock.getNearness(sign, other);
  const canStandBeside = (other: Sign): boolean =>
    other.kind === sign.kind &&
    getEndMark(other) === getEndMark(sign) &&
    !stock.areAlike(other.gloss, sign.gloss) &&
    !other.texts.some((text) => sign.texts.includes(text));
  const candidates = lists.map((signs) => signs.filter(canStandBeside)).find(({ length }) => length > 0);
  return (candidates ?? [])
    .map((other) => ({ text: other.texts[0]!, distance: getDistance(other) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, CHOICE_COUNT)
    .map(({ text }) => text);
}

const getEndMark = ({ texts }: Sign): string | undefined => texts[0]!.match(/[.?!]$/)?.[0];
