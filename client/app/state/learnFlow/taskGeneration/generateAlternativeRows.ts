import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { settings } from '@/state/core/settings';
import type { TaskType } from '@/state/tasks/taskTypes';
import { shuffle } from '../shuffle';
import { ButtonRows } from './ButtonRows';
import { deCapitalize } from './deCapitalize';
import { getWrongTextStages } from './wrongTextStages';

interface EditionTexts {
  /** One of them is offered. */
  common: string[];
  /** All are offered. */
  obligatory: string[];
}

const questionMarkOnly: EditionTexts = { common: [], obligatory: ['?'] };

const editionTexts = new Map<string, EditionTexts>([
  ['American_Sign_Language', questionMarkOnly],
  ['British_Sign_Language', questionMarkOnly],
  ['Norwegian_Sign_Language', { common: ['var', 'har', 'hun'], obligatory: ['?'] }],
  ['Indonesian_Sign_Language', questionMarkOnly],
  ['Brazilian_Sign_Language', questionMarkOnly],
  ['Spanish_Sign_Language', questionMarkOnly],
  ['French_Sign_Language', questionMarkOnly],
  ['Australian_Sign_Language', questionMarkOnly],
  ['Chinese_Sign_Language', questionMarkOnly],
]);

/** Rows of answer buttons that fill the width of the learn content: the right texts among wrong ones. */
export function generateAlternativeRows({
  languageUnit,
  numberOfRows,
  taskType,
}: {
  languageUnit: LanguageUnit;
  numberOfRows: number;
  taskType: TaskType;
}): string[][] {
  const rows = new ButtonRows(numberOfRows, taskType);
  const { common, obligatory } = getEditionTexts(taskType);
  rows.addCorrectButtons(getCorrectTexts(languageUnit, taskType));
  const offered = [...shuffle(common, { copy: true }).slice(0, 1), ...obligatory];
  for (const text of offered) rows.tryToAddButtonTextToSomeRow(text);
  addWrongTexts(rows, languageUnit, taskType);
  return rows.getShuffledTexts();
}

function getEditionTexts(taskType: TaskType): EditionTexts {
  if (taskType !== 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS') {
    return { common: [], obligatory: [] };
  }
  const texts = editionTexts.get(settings.signLanguage);
  if (!texts) throw new Error('3e20a47c12');
  return texts;
}

/** What the learner has to press. */
export function getCorrectTexts(lu: LanguageUnit, taskType: TaskType): string[] {
  switch (taskType) {
    case 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS':
      return [lu.getCapitalizedTranslation()];
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return lu.getTranslation().replace(/\.+$/, '').replace(/\?+$/, '').split(' ').map(deCapitalize);
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE': {
      const texts = lu.getGlossButtonTexts();
      if (!texts) throw new Error(`generateAlternativeRows, !glossButtonTexts, ${lu.getTranslation()}`);
      return texts;
    }
    default:
      throw new Error(`a860dbb55d, ${taskType}`);
  }
}

function addWrongTexts(rows: ButtonRows, languageUnit: LanguageUnit, taskType: TaskType): void {
  for (const { lus, getTexts, mayStopAt } of getWrongTextStages(languageUnit, taskType)) {
    for (const lu of shuffle([...lus], { copy: true })) {
      for (const text of getTexts(lu)) rows.tryToAddButtonTextToSomeRow(text);
    }
    if (mayStopAt === 'full' ? rows.areFull() : rows.haveEnough()) return;
  }
  // Everything was tried.
  if (taskType === 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE') throw new Error('ae86d0df54');
}
