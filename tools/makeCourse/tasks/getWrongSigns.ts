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
    const unlike = sign.kind === 'sentence' ? getUnlikeness(sign, other) : Number(!standIns.has(other.gloss));
    const isOfOtherKind = isQuestion(sign) !== isQuestion(other);
    return difference + unlike + chance + (inLesson.has(other) ? 0 : 0.4) + (isOfOtherKind ? 0.5 : 0);
  };
  const nearest = candidates
    .map((other) => ({ other, distance: getDistance(other) }))
    .sort((a, b) => a.distance - b.distance)
    .map(({ other }) => other);
  return [...stock.getExchanged(sign, plan), ...nearest].slice(0, WRONG_SIGN_COUNT);
}

const isQuestion = (sign: Sign): boolean => sign.texts[0]!.endsWith('?');

const signsByGloss = new Map<string, Set<string>>();

/** Least for sentences that have most signs in common. Pointing alone makes nobody take one for the other. */
function getUnlikeness(a: Sign, b: Sign): number {
  const [signsOfA, signsOfB] = [getSigns(a.gloss), getSigns(b.gloss)];
  const shared = [...signsOfA].filter((sign) => signsOfB.has(sign));
  const part = shared.length / Math.max(signsOfA.size, signsOfB.size);
  return 2 - 2 * part + (shared.every(isPointing) ? 1 : 0);
}

const isPointing = (gloss: string): boolean => /^((IX|POSS)-\d|WE|OUR)$/.test(gloss);

function getSigns(gloss: string): Set<string> {
  let signs = signsByGloss.get(gloss);
  if (!signs) {
    signs = new Set(gloss.split(' ').map(getPlainSign));
    signsByGloss.set(gloss, signs);
  }
  return signs;
}
