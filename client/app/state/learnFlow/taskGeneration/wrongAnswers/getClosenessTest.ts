import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import type { TaskType } from '@/state/tasks/taskTypes';
import { areGlossesAlike, getLusAlike } from './areAlike';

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
export function getClosenessTest(
  lu: LanguageUnit,
  correctTexts: string[],
  taskType: TaskType,
): (text: string) => boolean {
  switch (taskType) {
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE':
      return (text) => correctTexts.some((correct) => areGlossesAlike(correct, text));
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return getWordTest(lu, correctTexts);
    default:
      return () => false;
  }
}

function getWordTest(sentence: LanguageUnit, correctWords: string[]): (word: string) => boolean {
  const words = correctWords.map((word) => word.toLowerCase());
  const close = new Set([
    ...unsignedWords,
    ...words.flatMap((word) => fullForms.get(word.match(shortForms)?.[0] ?? '') ?? []),
    ...getSynonyms(sentence),
  ]);
  return (word) => {
    const lowerCase = word.toLowerCase();
    const fullForm = fullForms.get(lowerCase.match(shortForms)?.[0] ?? '');
    return close.has(lowerCase) || (fullForm !== undefined && words.includes(fullForm));
  };
}

/** The English words of signs that mean nearly the same as those of the sentence. */
function getSynonyms(sentence: LanguageUnit): string[] {
  const signs = Object.values(sentence.getGlossLUs() ?? {}).map((signOrId) => getLU(signOrId));
  const synonyms = signs.flatMap((sign) => (sign ? getLusAlike(sign) : []));
  return synonyms.flatMap((sign) => sign.getAllAnswersDeemedCorrect()).map((word) => word.toLowerCase());
}
