import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLUsAsArr } from '@/state/content/languageUnits';
import type { TaskType } from '@/state/tasks/taskTypes';
import { areGlossesAlike, getLusAlike } from './areAlike';
import { keepForSigns } from './keepForSigns';

/** English words that no sign tells. Who adds or swaps one has still understood the sentence. */
const unsignedWords = ['a', 'an', 'the', 'some', 'did', 'will'];

/** What a shortened word stands for: "I'm" is as good as "I" and "am". */
const fullForms = new Map([
  ["'m", 'am'],
  ["'re", 'are'],
  ["'s", 'is'],
  ["n't", 'not'],
  ["'ll", 'will'],
  ["'ve", 'have'],
]);

const shortForms = /('m|'re|'s|n't|'ll|'ve)$/;

/**
 * Tells of a wrong text whether it could make another right answer, for which the learner would be told off: "the" or
 * "I am" beside "I'm", a synonym, HELP beside HELP-me.
 */
export function getClosenessTest(correctTexts: string[], taskType: TaskType): (text: string) => boolean {
  switch (taskType) {
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE':
      return (text) => correctTexts.some((correct) => areGlossesAlike(correct, text));
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return getWordTest(correctTexts);
    default:
      return () => false;
  }
}

function getWordTest(correctWords: string[]): (word: string) => boolean {
  const words = correctWords.map((word) => word.toLowerCase());
  const close = new Set([
    ...unsignedWords,
    ...words.flatMap((word) => fullForms.get(word.match(shortForms)?.[0] ?? '') ?? []),
    ...words.flatMap((word) => getSynonymsByWord().get(word) ?? []),
  ]);
  return (word) => {
    const lowerCase = word.toLowerCase();
    const fullForm = fullForms.get(lowerCase.match(shortForms)?.[0] ?? '');
    return close.has(lowerCase) || (fullForm !== undefined && words.includes(fullForm));
  };
}

/** From the English word of a sign to those of signs that mean nearly the same. */
const getSynonymsByWord = keepForSigns(() => {
  const synonymsByWord = new Map<string, string[]>();
  for (const lu of getLUsAsArr()) {
    if (!lu.getIfWord()) continue;
    const synonyms = getLusAlike(lu).flatMap(getLowerCaseAnswers);
    for (const word of getLowerCaseAnswers(lu)) {
      synonymsByWord.set(word, [...(synonymsByWord.get(word) ?? []), ...synonyms]);
    }
  }
  return synonymsByWord;
});

function getLowerCaseAnswers(lu: LanguageUnit): string[] {
  return lu.getAllAnswersDeemedCorrect().map((answer) => answer.toLowerCase());
}
