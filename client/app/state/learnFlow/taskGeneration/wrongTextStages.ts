import { getLessonOfLU } from '@/state/content/getLessonOfLU';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import type { TaskType } from '@/state/tasks/taskTypes';
import { keepForSigns } from './keepForSigns';
import { getLUsThatAreSentences, getLUsThatAreWords } from './luPools';
import { getLUsInSameLesson } from './luPoolsOfLu';
import {
  getIntersectLuList,
  getSentencesInOtherLessonsWithSameTopic,
  getSentencesInSameLesson,
  getWordsInOtherLessonsWithSameTopic,
  getWordsInPreviousLessons,
  getWordsInSameLesson,
} from './luSources';

/** Signs whose texts are offered as wrong answers, before those of the next stage. */
export interface WrongTextStage {
  lus: Iterable<LanguageUnit>;
  getTexts: (lu: LanguageUnit) => string[];
  /** How well the rows must be filled after it so that no further stage is needed. */
  mayStopAt: 'full' | 'enough';
}

/** Each stage looks for its signs when its turn comes. */
export function getWrongTextStages(lu: LanguageUnit, taskType: TaskType): Iterable<WrongTextStage> {
  switch (taskType) {
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE':
      return getStagesOfGlosses(lu);
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return getStagesOfWords(lu);
    case 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS':
      return getStagesOfTranslations(lu);
    default:
      throw new Error('9259fdd88c');
  }
}

function getPractisedLus(): LanguageUnit[] | undefined {
  return gState.activeRepSession?.getCollection()?.getLuArr();
}

const getLusWithGlossButtons = keepForSigns((lus) => lus.filter((lu) => lu.getGlossButtonTexts()));

function* getStagesOfGlosses(lu: LanguageUnit): Generator<WrongTextStage> {
  const practised = getPractisedLus();
  if (practised) yield { lus: practised, getTexts: getGlossTexts, mayStopAt: 'enough' };
  const lus = getIntersectLuList(getLUsInSameLesson(lu), getLusWithGlossButtons());
  yield { lus, getTexts: getGlossTexts, mayStopAt: 'full' };
  yield { lus: getLusWithGlossButtons(), getTexts: getGlossTexts, mayStopAt: 'full' };
}

function* getStagesOfWords(lu: LanguageUnit): Generator<WrongTextStage> {
  const practised = getPractisedLus()?.filter((other) => other.getIfSentence());
  if (practised) yield { lus: practised, getTexts: getWordTexts, mayStopAt: 'enough' };
  yield { lus: getSentencesInSameLesson(lu), getTexts: getWordTexts, mayStopAt: 'full' };
  const sentences = getSentencesInOtherLessonsWithSameTopic(lu);
  yield { lus: sentences, getTexts: getWordTexts, mayStopAt: 'enough' };
  yield { lus: getLUsThatAreSentences(), getTexts: getWordTexts, mayStopAt: 'enough' };
  yield { lus: getWordsInSameLesson(lu), getTexts: getSingleText, mayStopAt: 'enough' };
  yield { lus: getWordsInOtherLessonsWithSameTopic(lu), getTexts: getSingleText, mayStopAt: 'enough' };
  yield { lus: getLUsThatAreWords(), getTexts: getSingleText, mayStopAt: 'enough' };
}

function* getStagesOfTranslations(lu: LanguageUnit): Generator<WrongTextStage> {
  const maxLength = Math.max(lu.getTranslation().length + 2, 9);
  const getTexts = (other: LanguageUnit): string[] => {
    const isTooLong = other.getTranslation().length > maxLength;
    const isOfOtherKind =
      (other.getIfLetter() && !lu.getIfLetter()) || (other.getIfNumber() && !lu.getIfNumber());
    return isTooLong || isOfOtherKind ? [] : getSingleText(other);
  };
  const practised = getPractisedLus();
  if (practised) yield { lus: practised, getTexts, mayStopAt: 'full' };
  yield { lus: getWordsInSameLesson(lu), getTexts, mayStopAt: 'full' };
  const lesson = getLessonOfLU(lu) ?? gState.activeLesson;
  if (lesson) yield { lus: getWordsInPreviousLessons(lesson), getTexts, mayStopAt: 'full' };
  yield { lus: getLUsThatAreWords(), getTexts, mayStopAt: 'full' };
}

/** The plain words of a sentence. Names and "I" are never offered from other sentences. */
function getWordTexts(lu: LanguageUnit): string[] {
  if (lu.getIfToAvoidAsTaskAlternative()) return [];
  const words = (lu.getTranslation() ?? '').split(' ').map((word) => word.replace(/\.+$/, ''));
  return words
    .filter((word) => /^\d/.test(word) || word.charAt(0) !== word.charAt(0).toUpperCase())
    .map((word) => word.replace(/\?+$/, ''));
}

function getGlossTexts(lu: LanguageUnit): string[] {
  if (lu.getIfToAvoidAsTaskAlternative()) return [];
  const texts = lu.getGlossButtonTexts();
  if (!texts) report('05d711938e');
  return (texts ?? []).filter((text) => !text.includes('#'));
}

function getSingleText(lu: LanguageUnit): string[] {
  return [lu.getCapitalizedTranslation()];
}
