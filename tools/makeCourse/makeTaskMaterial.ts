import type {
  GlossToken,
  LessonId,
  LessonMaterial,
  LuMaterial,
  NormalLessonRecord,
  TaskMaterialTable,
} from '@/state/content/data/contentRecords';
import type { AreAlike } from '@/state/content/getAlikeTest';
import { makeSentenceTasks } from './makeSentenceTasks';
import type { Sign, SignBook, SignKind } from './SignBook';
import { hashText, mix } from './seededOrder';

/** Letters that beginners take for one another. */
const similarLetters = ['AEMNST', 'DFZ', 'GHQP', 'KPVUR', 'IJY', 'COD', 'LGX', 'UVWRH', 'BEF'];

export interface LessonPlan {
  /** What the lesson's tasks are about. */
  signs: Sign[];
  /** What the lessons before it were about, the latest first. */
  earlier: Record<SignKind, Sign[]>;
  /** All signs that the learner has met by now. */
  met: Set<GlossToken>;
}

/** Wrong answers come from the last few modules: what was learned long ago is told apart too easily. */
const EARLIER_COUNT = 200;

/** What the tasks are made with. */
export interface Stock {
  book: SignBook;
  /** Signs that can stand in one another's place in a sentence. */
  groups: GlossToken[][];
  areAlike: AreAlike;
}

/** Makes the tasks of all normal lessons, which come in course order. */
export function makeTaskMaterial(
  lessons: Record<LessonId, NormalLessonRecord>,
  stock: Stock,
): TaskMaterialTable {
  const table: TaskMaterialTable = {};
  const earlier: Record<SignKind, Sign[]> = { letter: [], number: [], spelled: [], word: [], sentence: [] };
  const met = new Set<GlossToken>();
  for (const [id, lesson] of Object.entries(lessons)) {
    const signs = [...new Set(lesson.luIds.flat())].flatMap((luId) => stock.book.get(luId) ?? []);
    for (const { gloss } of signs) met.add(gloss);
    table[id] = makeLessonMaterial({ signs, earlier, met }, stock);
    for (const sign of signs.toReversed()) earlier[sign.kind].unshift(sign);
    for (const list of Object.values(earlier)) list.length = Math.min(list.length, EARLIER_COUNT);
  }
  return table;
}

function makeLessonMaterial(plan: LessonPlan, stock: Stock): LessonMaterial {
  const material: LessonMaterial = {};
  for (const sign of plan.signs) {
    material[sign.id] = {
      ...makeChoices(sign, plan, stock.areAlike),
      ...(sign.kind === 'letter' && { manyAlternatives: 'LETTERS' }),
      ...(sign.kind === 'spelled' && { spell: makeKeys(sign.id) }),
      ...(sign.kind === 'sentence' && makeSentenceTasks(sign, plan, stock)),
    };
  }
  return material;
}

function makeChoices(sign: Sign, plan: LessonPlan, areAlike: AreAlike): LuMaterial {
  const wrong = getWrongSigns(sign, plan, areAlike);
  if (!wrong.length) return {};
  const texts = wrong.map(getShownText);
  // Two signs whose texts are their ids are shown as two pictures, where a whole question has no room.
  const hasRoom = sign.kind !== 'sentence' || getShownText(sign) !== sign.id;
  return {
    pickFrom2Signs: wrong[0]!.id,
    ...(wrong.length >= 3 && { pickFrom4Signs: wrong.slice(0, 3).map(({ id }) => id) }),
    ...(hasRoom && { textOption: texts[0]! }),
    ...(wrong.length >= 2 && { textOptions: texts.slice(0, 2) }),
  };
}

/** The text as the app shows it. */
function getShownText({ texts }: Sign): string {
  const text = texts[0]!;
  return /^[^.?!]*\.$/.test(text) ? text.slice(0, -1) : text;
}

/** Three signs of the same kind, from this lesson as far as it has them. Neither length nor a "?" tells them apart. */
function getWrongSigns(sign: Sign, { signs, earlier }: LessonPlan, areAlike: AreAlike): Sign[] {
  const candidates = [...new Set([...signs, ...earlier[sign.kind]])].filter(
    (other) => other.kind === sign.kind && !areAlike(sign.gloss, other.gloss),
  );
  const inLesson = new Set(signs);
  const length = getShownText(sign).length;
  const getDistance = (other: Sign): number => {
    const difference = Math.abs(getShownText(other).length - length) / length;
    const hasOtherEnding = isQuestion(sign) !== isQuestion(other);
    const chance = (hashText(sign.id + other.id) % 100) / 500;
    return difference + (inLesson.has(other) ? 0 : 0.8) + (hasOtherEnding ? 0.3 : 0) + chance;
  };
  return candidates
    .map((other) => ({ other, distance: getDistance(other) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, 3)
    .map(({ other }) => other);
}

const isQuestion = (sign: Sign): boolean => getShownText(sign).endsWith('?');

/** An easy keyboard and a hard one. */
function makeKeys(word: string): string[] {
  const letters = [...new Set(word.replaceAll('-', ''))];
  const similar = similarLetters.filter((group) => letters.some((letter) => group.includes(letter))).join('');
  const others = [...new Set(mix([...similar], word))].filter((letter) => !letters.includes(letter));
  const [few, many] = [others.slice(0, 3), others.slice(0, 8)];
  return [few.join(''), `${many.join('')} | hard`];
}
