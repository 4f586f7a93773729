import { getLessonOfLU } from '@/state/content/getLessonOfLU';
import { normalizeGlossToken } from '@/state/content/glossRules';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import type { TaskType } from '@/state/tasks/taskTypes';
import { getLusAlike } from './areAlike';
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

/** Texts that are offered as wrong answers, before those of the next stage. */
export interface WrongTextStage {
  texts: string[];
  /** How well the rows must be filled after it so that no further stage is needed. */
  mayStopAt: 'full' | 'enough';
}

/** Each stage looks for its texts when its turn comes. */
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
const getAllGlossTexts = keepForSigns(() => getLusWithGlossButtons().flatMap(getGlossTexts));
const getWordTextsOfAllSentences = keepForSigns(() => getLUsThatAreSentences().flatMap(getWordTexts));

function* getStagesOfGlosses(lu: LanguageUnit): Generator<WrongTextStage> {
  const practised = getPractisedLus();
  if (practised) yield { texts: practised.flatMap(getGlossTexts), mayStopAt: 'enough' };
  const ofLesson = getIntersectLuList(getLUsInSameLesson(lu), getLusWithGlossButtons());
  yield { texts: ofLesson.flatMap(getGlossTexts), mayStopAt: 'full' };
  yield { texts: getAllGlossTexts(), mayStopAt: 'full' };
}

function* getStagesOfWords(lu: LanguageUnit): Generator<WrongTextStage> {
  const practised = getPractisedLus()?.filter((other) => other.getIfSentence());
  if (practised) yield { texts: practised.flatMap(getWordTexts), mayStopAt: 'enough' };
  yield { texts: getSentencesInSameLesson(lu).flatMap(getWordTexts), mayStopAt: 'full' };
  const related = getSentencesInOtherLessonsWithSameTopic(lu);
  yield { texts: related.flatMap(getWordTexts), mayStopAt: 'enough' };
  yield { texts: getWordTextsOfAllSentences(), mayStopAt: 'enough' };
  yield { texts: getWordsInSameLesson(lu).map(getSingleText), mayStopAt: 'enough' };
  yield { texts: getWordsInOtherLessonsWithSameTopic(lu).map(getSingleText), mayStopAt: 'enough' };
  yield { texts: getLUsThatAreWords().map(getSingleText), mayStopAt: 'enough' };
}

function* getStagesOfTranslations(lu: LanguageUnit): Generator<WrongTextStage> {
  const maxLength = Math.max(lu.getTranslation().length + 2, 9);
  const alsoRight = new Set(getLusAlike(lu));
  const getTexts = (lus: LanguageUnit[]): string[] =>
    lus
      .filter((other) => !alsoRight.has(other) && other.getTranslation().length <= maxLength)
      .filter((other) => lu.getIfLetter() || !other.getIfLetter())
      .filter((other) => lu.getIfNumber() || !other.getIfNumber())
      .map(getSingleText);
  const practised = getPractisedLus();
  if (practised) yield { texts: getTexts(practised), mayStopAt: 'full' };
  yield { texts: getTexts(getWordsInSameLesson(lu)), mayStopAt: 'full' };
  const lesson = getLessonOfLU(lu) ?? gState.activeLesson;
  if (lesson) yield { texts: getTexts(getWordsInPreviousLessons(lesson)), mayStopAt: 'full' };
  yield { texts: getTexts(getLUsThatAreWords()), mayStopAt: 'full' };
}

/** The plain words of a sentence. Names and "I" are never offered from other sentences. */
function getWordTexts(lu: LanguageUnit): string[] {
  if (lu.getIfToAvoidAsTaskAlternative()) return [];
  const words = (lu.getTranslation() ?? '').split(' ').map(normalizeGlossToken);
  return words.filter((word) => /^\d/.test(word) || word.charAt(0) !== word.charAt(0).toUpperCase());
}

function getGlossTexts(lu: LanguageUnit): string[] {
  if (lu.getIfToAvoidAsTaskAlternative()) return [];
  const texts = lu.getGlossButtonTexts();
  if (!texts) report('05d711938e');
  return (texts ?? []).filter((text) => !text.includes('#'));
}

function getSingleText(lu: LanguageUnit): string {
  return lu.getCapitalizedTranslation();
}
