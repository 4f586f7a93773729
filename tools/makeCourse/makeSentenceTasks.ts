import type { GlossToken, LuMaterial } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import { takeSignsOutOfGloss } from '@/state/learnFlow/gloss/takeSignsOutOfGloss';
import { getIfUsableAsWrongSign } from '@/state/learnFlow/handcraftedTasks/signSequenceTaskFromParams';
import { getGlossLUs } from './makeLuTable';
import type { LessonPlan, Stock } from './makeTaskMaterial';
import { getKind, type Sign, type SignBook } from './SignBook';
import { mix } from './seededOrder';

const HOLES_PER_SENTENCE = 2;
const WRONG_BUTTON_COUNT = 6;

/** Tasks about the signs of a sentence: fill a hole in its gloss, put its signs in order. */
export function makeSentenceTasks(sign: Sign, plan: LessonPlan, { book, groups }: Stock): LuMaterial {
  const holes = makeHoles(sign, plan, groups);
  const buttons = makeWrongButtons(sign, plan, book, groups);
  return {
    ...(holes.length > 0 && { glossHole: holes }),
    ...(buttons.length > 0 && { signSequence: buttons }),
  };
}

/** The gloss with a hole at one of its signs: "IX-2 [DEAF|HEARING]?" Those come first that the lesson is about. */
function makeHoles(sign: Sign, plan: LessonPlan, groups: GlossToken[][]): string[] {
  const tokens = sign.gloss.split(' ');
  const signs = tokens.map(getPlainSign);
  const holes = signs.flatMap((right, index) => {
    const wrong = getStandIns(right, plan, groups).filter((other) => !signs.includes(other));
    const isPlain = /^[?!]?$/.test(tokens[index]!.slice(right.length));
    if (!isPlain || !wrong.length) return [];
    const isOfLesson = plan.signs.some(({ gloss }) => gloss === right);
    return { isOfLesson, text: makeHole(tokens, index, wrong.slice(0, 5)) };
  });
  return mix(holes, sign.id)
    .sort((one, other) => Number(other.isOfLesson) - Number(one.isOfLesson))
    .slice(0, HOLES_PER_SENTENCE)
    .map(({ text }) => text);
}

/** The gloss with one of its words in brackets, followed by wrong ones. A "?" stays behind the brackets. */
export function makeHole(tokens: GlossToken[], index: number, wrong: GlossToken[]): string {
  const right = getPlainSign(tokens[index]!);
  const hole = `[${[right, ...wrong].join('|')}]${tokens[index]!.slice(right.length)}`;
  return tokens.with(index, hole).join(' ');
}

/** Signs that could stand in the same place and that the learner has met, then other signs of the lesson. */
function getStandIns(gloss: GlossToken, plan: LessonPlan, groups: GlossToken[][]): GlossToken[] {
  const group = groups.filter((members) => members.includes(gloss)).flat();
  const fitting = mix(
    group.filter((member) => plan.met.has(member)),
    gloss,
  );
  const ofLesson = plan.signs.filter(({ kind }) => kind === getKind(gloss)).map((sign) => sign.gloss);
  return [...new Set([...fitting, ...mix(ofLesson, gloss)])].filter((other) => other !== gloss);
}

/** Wrong buttons for putting the signs in order. Some end like the sentence, so that a "?" gives nothing away. */
function makeWrongButtons(
  sign: Sign,
  plan: LessonPlan,
  book: SignBook,
  groups: GlossToken[][],
): GlossToken[] {
  const known = Object.keys(getGlossLUs(sign, book));
  if (sign.gloss.includes(',') || takeSignsOutOfGloss(sign.gloss, known).rest) return [];
  const tokens = sign.gloss.split(' ');
  const ending = tokens.at(-1)!.match(/[?!]*$/)![0];
  const fitting = tokens.flatMap((token) => getStandIns(getPlainSign(token), plan, groups).slice(0, 3));
  const others = plan.signs.filter(({ kind }) => kind === 'word').map(({ gloss }) => gloss);
  const buttons = [...new Set([...mix(fitting, sign.id), ...mix(others, sign.id)])]
    .filter((button) => getIfUsableAsWrongSign(button, sign.gloss))
    .slice(0, WRONG_BUTTON_COUNT);
  return buttons.map((button, index) => (index % 3 === 0 ? button + ending : button));
}
