import type {
  LuId,
  LuMaterial,
  NormalLessonRecord,
  NormalLessonTag,
  QuestionRecord,
} from '@/state/content/data/contentRecords';
import { type Line, type Section, splitAt } from './readCourseFile';
import { readInfoScreen } from './readInfoScreen';
import { readQuestion } from './readQuestion';
import type { Complain, SignBook } from './SignBook';

/** What the author adds to the tasks that are made for a sign. */
export interface Extras {
  questions: Record<LuId, LuMaterial>;
  ottelQuestions: Record<LuId, LuMaterial>;
  infoScreens: Record<LuId, LuMaterial>;
}

/** Signs to learn, with the sentences that use them below each. */
export function readNormalLesson(
  section: Section,
  book: SignBook,
  complain: Complain,
): { lesson: NormalLessonRecord; extras: Extras } {
  const extras: Extras = { questions: {}, ottelQuestions: {}, infoScreens: {} };
  const type = (section.kind ?? 'normal') as NormalLessonTag;
  const luIds = section.lines.map((line) => {
    const learnLu = book.read(line.text, line.place);
    return [learnLu, ...readBelow(learnLu, line, extras, book, complain)];
  });
  const isRepLesson = type === 'repetition' || type === 'unit';
  return { lesson: { type, luIds, ...(isRepLesson && { isRepLesson }) }, extras };
}

/** Files what stands below a sign or sentence, and answers with the sentences among it. */
function readBelow(luId: LuId, line: Line, extras: Extras, book: SignBook, complain: Complain): LuId[] {
  return line.lines.flatMap((below) => {
    const [keyword, rest = ''] = splitAt(below.text, ': ');
    if (below.text.startsWith('? ')) {
      const question = readQuestion(below.text.slice(2), below.place, complain);
      getQuestions(extras.questions, luId, 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION').push(question);
      return [];
    }
    if (keyword === 'Ottel') {
      const question = readQuestion(rest, below.place, complain);
      getQuestions(extras.ottelQuestions, luId, 'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION').push(question);
      return [];
    }
    if (keyword === 'Info') {
      extras.infoScreens[luId] = { infoScreen: readInfoScreen(rest, below, book, complain) };
      return [];
    }
    const sentence = book.read(below.text, below.place);
    return [sentence, ...readBelow(sentence, below, extras, book, complain)];
  });
}

function getQuestions(
  table: Record<LuId, LuMaterial>,
  luId: LuId,
  taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION' | 'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION',
): QuestionRecord[] {
  table[luId] ??= { [taskType]: [] };
  return table[luId][taskType] as QuestionRecord[];
}
