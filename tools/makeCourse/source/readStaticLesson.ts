import type {
  GlossToken,
  LuId,
  StaticLessonRecord,
  StaticStepRecord,
} from '@/state/content/data/contentRecords';
import { normalizeGlossToken } from '@/state/content/glossRules';
import { mix } from '../seededOrder';
import { findForHole, makeHole } from '../tasks/makeHole';
import { type Line, type Section, splitAt, splitChoices } from './readCourseFile';
import { readInfoScreen, SIGNER_FILLS_BOX } from './readInfoScreen';
import { readQuestionAboutSign } from './readQuestion';
import type { SignBook } from './SignBook';

/** Reads a lesson whose author wrote every step. */
export function readStaticLesson(section: Section, book: SignBook): StaticLessonRecord {
  const { title, kind, place, lines } = section;
  if (kind && kind !== 'onboarding') book.complain(place, `"(${kind})" is no kind of such a lesson.`);
  const staticFlow: StaticStepRecord[] = [];
  for (const line of lines) {
    const steps =
      line.text === 'The whole story'
        ? readWholeStory(line, staticFlow, section, book)
        : readSteps(line, book);
    staticFlow.push(...steps);
  }
  return { title, ...(kind === 'onboarding' && { isForOnboarding: true }), staticFlow };
}

/** Creates one clip of all sentences so far. It is shown with questions first, then with its translation. */
function readWholeStory(
  line: Line,
  told: StaticStepRecord[],
  { id, title = '', place }: Section,
  book: SignBook,
): StaticStepRecord[] {
  line.read();
  const luIds = new Set(told.flatMap((step) => ('mainLu' in step && step.mainLu) || []));
  const story = book.tellStory(`${title} (story)`, [...luIds], place);
  const questions = readQuestionSteps(line, story.id, book);
  const infoScreen: StaticStepRecord = {
    typeOfThing: 'LESSON_INFO_SCREEN',
    id,
    headlineText: title,
    textParagraphs: story.texts,
    signsToShow: [story.id],
    videoSizings: [SIGNER_FILLS_BOX],
  };
  return [...questions, infoScreen];
}

function readSteps(line: Line, book: SignBook): StaticStepRecord[] {
  const { place } = line;
  const text = line.read();
  const [keyword, rest = ''] = splitAt(text, ': ');
  const readSigns = () => splitChoices(rest).map((sign) => book.read(sign, place));
  switch (keyword) {
    case 'Learn':
      return [{ typeOfThing: 'INSTRUCTION', lu: book.readEntry(line, rest) }];
    case 'Info':
      return [{ ...readInfoScreen(rest, line, book), typeOfThing: 'LESSON_INFO_SCREEN' }];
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
      return readSentenceTask(keyword, rest, place, book);
  }
  return readQuestionSteps(line, book.readEntry(line, text), book);
}

function readQuestionSteps({ lines, place }: Line, mainLu: LuId, book: SignBook): StaticStepRecord[] {
  const questions = lines.filter((below) => below.text.startsWith('? '));
  if (!questions.length) book.complain(place, 'Write a question below the sign, or "Learn: " before it.');
  return questions.map(
    (below): StaticStepRecord => ({
      taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
      ...readQuestionAboutSign(below, book),
      typeOfThing: 'TASK',
      mainLu,
    }),
  );
}

/** Reads "Hole: The cat sees the bird. = CAT | DOG" and "Order: The cat sees the bird. = DOG". */
function readSentenceTask(
  keyword: 'Hole' | 'Order',
  text: string,
  place: string,
  book: SignBook,
): StaticStepRecord[] {
  const [sentence, options = ''] = splitAt(text, ' = ');
  const mainLu = book.read(sentence, place);
  const tokens = book.get(mainLu)?.gloss.split(' ') ?? [];
  const signs = options ? splitChoices(options) : [];
  if (!tokens.length) book.complain(place, `Write "${sentence}" with its gloss first, as a step of its own.`);
  if (keyword === 'Order') return [makeOrderStep(mainLu, tokens, signs)];
  const hole = findForHole(tokens, signs[0]);
  if (hole >= 0) return [makeHoleStep(mainLu, tokens, hole, signs)];
  book.complain(place, 'The first sign behind "=" has to be one of the sentence.');
  return [];
}

/** Reads the author's own question: "? Which one is bigger?" */
function readHeader({ lines }: Line): { customHeader?: string } {
  const question = lines.find(({ text }) => text.startsWith('? '));
  return question ? { customHeader: question.read().slice(2) } : {};
}

/** Creates a step in which the first of the signs is missing. */
function makeHoleStep(
  mainLu: LuId,
  tokens: GlossToken[],
  index: number,
  options: GlossToken[],
): StaticStepRecord {
  const [correctOption = ''] = options;
  const holeText = makeHole(tokens, index, [], correctOption);
  return {
    typeOfThing: 'TASK',
    taskType: 'FILL_IN_GLOSS_HOLE',
    mainLu,
    glossTextWithHole: holeText.replace(`[${correctOption}]`, '[]'),
    correctOption,
    textOptionRows: [mix(options, holeText)],
  };
}

/** Creates a step in which the signs have to be put in order, among wrong ones. */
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
