import { getPlainSign } from '@/state/content/glossRules';
import { hashText } from '../seededOrder';
import type { Sign } from '../source/SignBook';
import type { LessonPlan, Stock } from './Stock';

const WRONG_SIGN_COUNT = 3;

/** Three others of the same kind that have to be looked at. Neither length nor a "?" tells them apart. */
export function getWrongSigns(sign: Sign, plan: LessonPlan, stock: Stock): Sign[] {
  const { signs, earlier } = plan;
  const inLesson = new Set(signs);
  const standIns = new Set(stock.getStandIns(sign.gloss, plan));
  const candidates = [...new Set([...signs, ...earlier[sign.kind]])].filter(
    (other) => other.kind === sign.kind && !stock.areAlike(sign.gloss, other.gloss),
  );
  const getDistance = (other: Sign): number => {
    const { length } = sign.texts[0]!;
    const difference = Math.abs(other.texts[0]!.length - length) / length;
    const chance = (hashText(sign.id + other.id) % 100) / 500;
    const unlike =
      sign.kind === 'sentence' ? 2 - 2 * getSharedPart(sign, other) : Number(!standIns.has(other.gloss));
    const isOfOtherKind = isQuestion(sign) !== isQuestion(other);
    return difference + unlike + chance + (inLesson.has(other) ? 0 : 0.4) + (isOfOtherKind ? 0.3 : 0);
  };
  const nearest = candidates
    .map((other) => ({ other, distance: getDistance(other) }))
    .sort((a, b) => a.distance - b.distance)
    .map(({ other }) => other);
  return [...stock.getExchanged(sign, plan), ...nearest].slice(0, WRONG_SIGN_COUNT);
}

const isQuestion = (sign: Sign): boolean => sign.texts[0]!.endsWith('?');

const signsByGloss = new Map<string, Set<string>>();

/** The share of signs that both sentences have. */
function getSharedPart(a: Sign, b: Sign): number {
  const [signsOfA, signsOfB] = [getSigns(a.gloss), getSigns(b.gloss)];
  let shared = 0;
  for (const sign of signsOfA) if (signsOfB.has(sign)) shared++;
  return shared / Math.max(signsOfA.size, signsOfB.size);
}

function getSigns(gloss: string): Set<string> {
  let signs = signsByGloss.get(gloss);
  if (!signs) {
    signs = new Set(gloss.split(' ').map(getPlainSign));
    signsByGloss.set(gloss, signs);
  }
  return signs;
}
