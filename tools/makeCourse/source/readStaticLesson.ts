import type {
  GlossToken,
  LuId,
  StaticLessonRecord,
  StaticStepRecord,
} from '@/state/content/data/contentRecords';
import { getPlainSign, normalizeGlossToken } from '@/state/content/glossRules';
import { mix } from '../seededOrder';
import { makeHole } from '../tasks/makeHole';
import { type Line, type Section, splitAt, splitChoices } from './readCourseFile';
import { readInfoScreen } from './readInfoScreen';
import { readQuestion } from './readQuestion';
import type { Complain, SignBook } from './SignBook';

/** A lesson whose steps stand in the source one by one, in the order in which they are shown. */
export function readStaticLesson(section: Section, book: SignBook, complain: Complain): StaticLessonRecord {
  const { title, kind, place, lines } = section;
  if (kind && kind !== 'onboarding') complain(place, `"(${kind})" is no kind of such a lesson.`);
  return {
    title,
    ...(kind === 'onboarding' && { isForOnboarding: true }),
    staticFlow: lines.flatMap((line) => readSteps(line, book, complain)),
  };
}

function readSteps(line: Line, book: SignBook, complain: Complain): StaticStepRecord[] {
  const { place } = line;
  const text = line.read();
  const [keyword, rest = ''] = splitAt(text, ': ');
  const readSigns = () => splitChoices(rest).map((sign) => book.read(sign, place));
  switch (keyword) {
    case 'Learn':
      return [{ typeOfThing: 'INSTRUCTION', lu: book.readEntry(line, rest) }];
    case 'Info':
      return [{ ...readInfoScreen(rest, line, book, complain), typeOfThing: 'LESSON_INFO_SCREEN' }];
    case 'Match':
      return [{ typeOfThing: 'TASK', taskType: 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS', LUs: readSigns() }];
    case 'Which sign': {
      const signs = readSigns();
      const optionRows = mix(signs, text).map((sign) => [sign]);
      const taskType = 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS';
      return [{ typeOfThing: 'TASK', taskType, mainLu: signs[0], optionRows, ...readHeader(line) }];
    }
    case 'Which picture': {
      const signs = readSigns();
      const taskType = 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS';
      return [
        { typeOfThing: 'TASK', taskType, mainLu: signs[0], options: mix(signs, text), ...readHeader(line) },
      ];
    }
    case 'Hole':
    case 'Order':
      return readSentenceTask(keyword, rest, place, book, complain);
  }
  const mainLu = book.readEntry(line, text);
  const questions = line.lines.filter((below) => below.text.startsWith('? '));
  if (!questions.length) complain(place, 'Write a question below the sign, or "Learn: " before it.');
  return questions.map(
    (below): StaticStepRecord => ({
      ...readQuestion(below.read().slice(2), below.place, complain),
      typeOfThing: 'TASK',
      taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
      mainLu,
      showMainLuCaptions: false,
    }),
  );
}

/** "Hole: The cat sees the bird. = CAT | DOG", "Order: The cat sees the bird. = DOG" */
function readSentenceTask(
  keyword: 'Hole' | 'Order',
  text: string,
  place: string,
  book: SignBook,
  complain: Complain,
): StaticStepRecord[] {
  const [sentence, options = ''] = splitAt(text, ' = ');
  const mainLu = book.read(sentence, place);
  const tokens = book.get(mainLu)?.gloss.split(' ') ?? [];
  const signs = options ? splitChoices(options) : [];
  if (!tokens.length) complain(place, `Write "${sentence}" with its gloss first, as a step of its own.`);
  if (keyword === 'Order') return [makeOrderStep(mainLu, tokens, signs)];
  if (tokens.some((token) => getPlainSign(token) === signs[0])) return [makeHoleStep(mainLu, tokens, signs)];
  complain(place, 'The first sign behind "=" has to be one of the sentence.');
  return [];
}

/** A question of one's own: "? Which one is bigger?" */
function readHeader({ lines }: Line): { customHeader?: string } {
  const question = lines.find(({ text }) => text.startsWith('? '));
  return question ? { customHeader: question.read().slice(2) } : {};
}

/** The first sign is missing. */
function makeHoleStep(mainLu: LuId, tokens: GlossToken[], options: GlossToken[]): StaticStepRecord {
  const [correctOption = ''] = options;
  const holeText = makeHole(
    tokens,
    tokens.findIndex((token) => getPlainSign(token) === correctOption),
    [],
  );
  return {
    typeOfThing: 'TASK',
    taskType: 'FILL_IN_GLOSS_HOLE',
    mainLu,
    glossTextWithHole: holeText.replace(`[${correctOption}]`, '[]'),
    correctOption,
    textOptionRows: [mix(options, holeText)],
  };
}

/** The signs of the sentence, and wrong ones beside them. */
function makeOrderStep(mainLu: LuId, tokens: GlossToken[], wrong: GlossToken[]): StaticStepRecord {
  const buttons = mix([...tokens.map(normalizeGlossToken), ...wrong], mainLu);
  const middle = Math.ceil(buttons.length / 2);
  const rows = buttons.length > 3 ? [buttons.slice(0, middle), buttons.slice(middle)] : [buttons];
  return {
    typeOfThing: 'TASK',
    taskType: 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE',
    mainLu,
    textOptionRows: rows,
  };
}
