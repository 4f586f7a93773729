import type { StaticLessonRecord, StaticStepRecord } from '@/state/content/data/contentRecords';
import { type Line, type Section, splitAt, splitChoices } from './readCourseFile';
import { readInfoScreen } from './readInfoScreen';
import { readQuestion } from './readQuestion';
import type { Complain, SignBook } from './SignBook';
import { mix } from './seededOrder';

/** A lesson whose steps stand in the source one by one, in the order in which they are shown. */
export function readStaticLesson(section: Section, book: SignBook, complain: Complain): StaticLessonRecord {
  return {
    title: section.title,
    ...(section.kind === 'onboarding' && { isForOnboarding: true }),
    staticFlow: section.lines.flatMap((line) => readSteps(line, book, complain)),
  };
}

function readSteps(line: Line, book: SignBook, complain: Complain): StaticStepRecord[] {
  const [keyword, rest = ''] = splitAt(line.text, ': ');
  const readSigns = () => splitChoices(rest).map((sign) => book.read(sign, line.place));
  switch (keyword) {
    case 'Learn':
      return [{ typeOfThing: 'INSTRUCTION', lu: book.read(rest, line.place) }];
    case 'Info':
      return [{ ...readInfoScreen(rest, line, book, complain), typeOfThing: 'LESSON_INFO_SCREEN' }];
    case 'Match':
      return [{ typeOfThing: 'TASK', taskType: 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS', LUs: readSigns() }];
    case 'Which sign': {
      const signs = readSigns();
      const optionRows = mix(signs, line.text).map((sign) => [sign]);
      const taskType = 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS';
      return [{ typeOfThing: 'TASK', taskType, mainLu: signs[0], optionRows }];
    }
  }
  const mainLu = book.read(line.text, line.place);
  if (!line.lines.length) complain(line.place, 'Write a question below the sign, or "Learn: " before it.');
  return line.lines.map(
    ({ text, place }): StaticStepRecord => ({
      ...readQuestion(text.replace(/^\? /, ''), place, complain),
      typeOfThing: 'TASK',
      taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
      mainLu,
      showMainLuCaptions: false,
    }),
  );
}
