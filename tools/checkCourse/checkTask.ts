import type { StaticTaskParams } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getWords, tileWithUniqueButtons } from '@/state/learnFlow/handcraftedTasks/validateStaticTask';
import { type TaskType, taskTypeIds } from '@/state/tasks/taskTypes';
import type { Complain, CourseBook } from './CourseBook';
import { getIfSignsTellApart } from './getIfSignsTellApart';
import { getRepeated, isRightAnswer, meanTheSame, quoteAll, simplify } from './sameMeaning';

/** Checks one handcrafted task. `main` is the unit under which it stands, where it names none itself. */
export function checkTask(
  task: StaticTaskParams,
  book: CourseBook,
  complain: Complain,
  main?: LanguageUnit,
): void {
  if (!taskTypeIds.includes(task.taskType)) {
    complain(`has the unknown task type "${task.taskType}".`);
    return;
  }
  const named = task.mainLu ?? task.mainVideoId ?? task.signLu ?? task.lu1;
  const lu = named ? book.need(named, complain, 'is about') : main;
  for (const id of [task.luOfText, task.lu2]) if (id) book.need(id, complain);
  if (task.subType) return;
  checkers[task.taskType]?.(task, lu, book, complain);
  if (task.options || task.optionRows) checkSignOptions(task, lu, book, complain);
}

type TaskChecker = (
  task: StaticTaskParams,
  lu: LanguageUnit | undefined,
  book: CourseBook,
  complain: Complain,
) => void;

const checkers: Partial<Record<TaskType, TaskChecker>> = {
  FILL_IN_GLOSS_HOLE: checkHole,
  MULTI_MATCH_SIGNS_WITH_TRANSLATIONS: checkMatching,
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: checkSequence,
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: checkWordButtons,
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: checkQuestion,
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: checkQuestion,
  SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION: checkQuestion,
};

/** Signs or pictures to choose from: the right one is among them, and only one is right. */
function checkSignOptions(
  task: StaticTaskParams,
  main: LanguageUnit | undefined,
  book: CourseBook,
  complain: Complain,
): void {
  const ids = [...(task.options ?? []), ...(task.optionRows ?? []).flat()].filter((id) => id !== null);
  const options = ids.map((id) => book.need(id, complain, 'offers')).filter((lu) => lu !== undefined);
  const repeated = getRepeated(options.map((lu) => lu.id));
  if (repeated.length > 0) complain(`offers ${quoteAll(repeated)} twice.`);
  if (!main) return;
  if (!options.includes(main)) complain(`does not offer the right answer "${main.id}".`);
  checkWrongSigns(
    options.filter((lu) => lu !== main),
    main,
    complain,
  );
}

export function checkWrongSigns(wrong: LanguageUnit[], main: LanguageUnit, complain: Complain): void {
  const alsoRight = wrong.filter((lu) => meanTheSame(lu, main)).map((lu) => lu.id);
  if (alsoRight.length > 0)
    complain(`offers ${quoteAll(alsoRight)} as wrong, which means the same as "${main.id}".`);
}

function checkQuestion(
  { customHeader, textOptionRows, customQuestionAnswer }: StaticTaskParams,
  _lu: LanguageUnit | undefined,
  _book: CourseBook,
  complain: Complain,
): void {
  if (!customHeader) complain('has no question (customHeader).');
  const isListOfRows =
    Array.isArray(textOptionRows) && textOptionRows.every((row) => Array.isArray(row) && row.length > 0);
  if (!isListOfRows) {
    complain('needs rows of answers (textOptionRows), none of them empty.');
    return;
  }
  const texts = textOptionRows.flat();
  if (texts.length < 2) complain('has fewer than two answers.');
  const repeated = getRepeated(texts.map(simplify));
  if (repeated.length > 0) complain(`has the answer ${quoteAll(repeated)} twice.`);
  for (const answer of [customQuestionAnswer].flat()) {
    if (texts.filter((text) => text === answer).length !== 1)
      complain(`needs its right answer "${answer}" exactly once among ${quoteAll(texts)}.`);
  }
}

/** Texts beside the translation of a unit: none of them may be right too. */
export function checkWrongTexts(texts: string[], lu: LanguageUnit, complain: Complain): void {
  const alsoRight = texts.filter((text) => isRightAnswer(text, lu));
  if (alsoRight.length > 0) complain(`offers ${quoteAll(alsoRight)} as wrong, which is right.`);
  const repeated = getRepeated(texts.map(simplify));
  if (repeated.length > 0) complain(`offers ${quoteAll(repeated)} twice.`);
  if (texts.some((text) => !text?.trim())) complain('offers an empty text.');
  const gloss = lu.getCustomGloss() ?? '';
  const isSaidToo = (text: string) => !getIfSignsTellApart(lu.getTranslation(), text, gloss);
  const same = gloss.includes(' ') ? texts.filter(isSaidToo) : [];
  if (same.length > 0) complain(`offers ${quoteAll(same)} as wrong, but the signs say that as well.`);
}

function checkMatching(
  { LUs, videoIds, VideoIds }: StaticTaskParams,
  _lu: LanguageUnit | undefined,
  book: CourseBook,
  complain: Complain,
): void {
  const ids = [LUs, videoIds, VideoIds].flatMap((list) => list ?? []).filter((id) => id !== null);
  const lus = ids.map((id) => book.need(id, complain, 'matches')).filter((lu) => lu !== undefined);
  if (ids.length < 2) complain('needs at least two signs to match.');
  for (const [index, lu] of lus.entries()) {
    const same = lus.slice(index + 1).find((other) => meanTheSame(lu, other));
    if (same) complain(`matches "${lu.id}" and "${same.id}", which mean the same.`);
  }
}

function checkHole(
  { glossTextWithHole = '', correctOption, textOptionRows = [] }: StaticTaskParams,
  lu: LanguageUnit | undefined,
  _book: CourseBook,
  complain: Complain,
): void {
  const texts = textOptionRows.flat();
  if (glossTextWithHole.split('[]').length !== 2) complain(`needs one "[]" in "${glossTextWithHole}".`);
  if (!correctOption || !texts.includes(correctOption)) {
    complain(`does not offer the right word "${correctOption}" among ${quoteAll(texts)}.`);
  }
  const repeated = getRepeated(texts);
  if (repeated.length > 0) complain(`offers ${quoteAll(repeated)} twice.`);
  const filled = glossTextWithHole.replace('[]', correctOption ?? '').trim();
  if (lu && filled !== lu.getGloss()) complain(`makes "${filled}" of the gloss "${lu.getGloss()}".`);
}

function checkSequence(
  { textOptionRows = [] }: StaticTaskParams,
  lu: LanguageUnit | undefined,
  _book: CourseBook,
  complain: Complain,
): void {
  if (!lu) return;
  const words = (lu.getGlossButtonTexts() ?? []).flatMap(getWords);
  const { ok, furthest } = tileWithUniqueButtons(words, textOptionRows.flat().map(getWords));
  if (!ok) complain(`has no button for "${words[furthest]}" in "${words.join(' ')}".`);
}

function checkWordButtons(
  { textOptionRows = [] }: StaticTaskParams,
  lu: LanguageUnit | undefined,
  _book: CourseBook,
  complain: Complain,
): void {
  const buttons = textOptionRows.flat().map((text) => text.toLowerCase());
  const words = simplify(lu?.getTranslation() ?? '').split(' ');
  const missing = words.filter((word, index) => !buttons.includes(word) || words.indexOf(word) < index);
  if (missing.length > 0) complain(`has no button for ${quoteAll(missing)}.`);
  const repeated = getRepeated(buttons);
  if (repeated.length > 0) complain(`has the button ${quoteAll(repeated)} twice.`);
}
