import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import { hashText } from '../seededOrder';
import type { Sign } from '../source/SignBook';
import { getSpellingNearness } from './getSpellingNearness';
import type { LessonPlan, Stock } from './Stock';

const WRONG_SIGN_COUNT = 3;

/** Returns three wrong signs of the same kind. Neither their length nor a "?" reveals the right one. */
export function getWrongSigns(sign: Sign, plan: LessonPlan, stock: Stock): Sign[] {
  const { signs, earlier } = plan;
  const inLesson = new Set(signs);
  const standIns = new Set(stock.getStandIns(sign.gloss, plan));
  const candidates = [...new Set([...signs, ...earlier[sign.kind]])].filter(
    (other) =>
      other.kind === sign.kind &&
      isWholeSentence(other) === isWholeSentence(sign) &&
      !stock.areAlike(sign.gloss, other.gloss),
  );
  const getDistance = (other: Sign): number => {
    const { length } = sign.texts[0]!;
    const difference = Math.abs(other.texts[0]!.length - length) / length;
    const chance = (hashText(sign.id + other.id) % 100) / 500;
    const unlike = getUnlikeness(sign, other, stock, standIns);
    const isOfOtherKind = isQuestion(sign) !== isQuestion(other);
    return difference + unlike + chance + (inLesson.has(other) ? 0 : 0.4) + (isOfOtherKind ? 0.5 : 0);
  };
  return candidates
    .map((other) => ({ other, distance: getDistance(other) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, WRONG_SIGN_COUNT)
    .map(({ other }) => other);
}

/** Returns whether it is a full sentence, unlike "January 1", which also has several signs. */
const isWholeSentence = (sign: Sign): boolean => /[.?!]$/.test(sign.texts[0]!);
const isQuestion = (sign: Sign): boolean => sign.texts[0]!.endsWith('?');

const signsByGloss = new Map<string, Set<string>>();

function getUnlikeness(sign: Sign, other: Sign, stock: Stock, standIns: Set<GlossToken>): number {
  if (sign.kind === 'sentence') return getUnlikenessOfSentences(sign, other, stock);
  if (sign.kind === 'spelled') return 2 - getSpellingNearness(sign.gloss, other.gloss);
  return Number(!standIns.has(other.gloss));
}

/** Returns how different two sentences are, by their signs. Frequent signs count little. */
function getUnlikenessOfSentences(a: Sign, b: Sign, stock: Stock): number {
  const [signsOfA, signsOfB] = [getSigns(a.gloss), getSigns(b.gloss)];
  const weigh = (signs: GlossToken[]) =>
    signs.reduce((sum, sign) => sum + 1 / Math.log2(1 + stock.countSentences(sign)), 0);
  const shared = [...signsOfA].filter((sign) => signsOfB.has(sign));
  return 4 - (4 * weigh(shared)) / Math.max(weigh([...signsOfA]), weigh([...signsOfB]));
}

function getSigns(gloss: string): Set<string> {
  let signs = signsByGloss.get(gloss);
  if (!signs) {
    signs = new Set(gloss.split(' ').map(getPlainSign));
    signsByGloss.set(gloss, signs);
  }
  return signs;
}
