import type { QuestionRecord } from '@/state/content/data/contentRecords';
import { mix } from '../seededOrder';
import { type Line, splitAt, splitChoices } from './readCourseFile';
import type { SignBook } from './SignBook';

const SHORT_ANSWER_LENGTH = 14;

/** Reads "Who is Deaf? = Mia | Leo | Emma". The right answer comes first here, and is shuffled for the app. */
export function readQuestion(text: string, place: string, book: SignBook): QuestionRecord {
  const [question, choices = ''] = splitAt(text, ' = ');
  const answers = splitChoices(choices);
  if (answers.length < 2) book.complain(place, 'A question has the form "Who is Deaf? = Mia | Leo | Emma".');
  if (new Set(answers).size < answers.length) book.complain(place, 'One answer stands there twice.');
  const mixed = mix(answers, text);
  const inPairs = mixed.length === 4 && mixed.every((answer) => answer.length <= SHORT_ANSWER_LENGTH);
  return {
    customHeader: question,
    textOptionRows: inPairs ? [mixed.slice(0, 2), mixed.slice(2)] : mixed.map((answer) => [answer]),
    customQuestionAnswer: answers[0],
  };
}

/**
 * Reads "? Who is Deaf? = Mia | Leo | Emma" below a sign or sentence, whose translation is shown after the answer. In
 * "? Which two are Deaf? = Mia + Leo | Emma", both have to be picked.
 */
export function readQuestionAboutSign(line: Line, book: SignBook): QuestionRecord {
  const text = line.read().slice('? '.length);
  const [, rightAnswers = ''] = text.match(/ = ([^|]+ \+ [^|]+)/) ?? [];
  const question = readQuestion(text.replaceAll(' + ', ' | '), line.place, book);
  return {
    ...question,
    mainLuCaptionsInGloss: false,
    ...(rightAnswers && {
      taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
      customQuestionAnswer: rightAnswers.split(' + ').map((answer) => answer.trim()),
      showMainLuCaptionsOnSubmit: true,
    }),
  };
}
