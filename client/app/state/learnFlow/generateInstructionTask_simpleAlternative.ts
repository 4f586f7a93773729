import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { settings } from '@/state/core/settings';
import { getLUH, getLUHs } from '@/state/progress/getLUH';
import { Task_Options } from '@/state/tasks/Task_Options';
import type { EntryObj, LessonVarObj } from './pathGeneration/LessonVarObj';
import { getIfLooksLikeFingerspellingContained } from './taskGeneration/pools/getIfLooksLikeFingerspellingContained';
import { getLUsWithLUH } from './taskGeneration/pools/luPools';
import { getIfNoWrongAnswer } from './taskGeneration/wrongAnswers/areAlike';

interface Options {
  learnLu: LanguageUnit;
  entryObj: EntryObj;
  varObj: LessonVarObj;
}

export const instructionTaskType = 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION';

const points = { ofEasyAlternative: 15, ofSignTaughtBefore: 10, ofEarlyWord: 5, ofKnownSign: 5 };
/** A word beside a sentence, or beside a spelled one, gives the answer away. */
const POINTS_OF_SAME_KIND = 50;
const CHANCE_POINTS = 2;
const REPETITION_FACTOR = 5;

const easyAlternativeCountByText = new Map<string, number>();
const isSpelledByText = new Map<string, boolean>();
let previousScoredLearnLu: LanguageUnit | undefined;

/** A sign is introduced by an easy question: its video with its translation and one text that is clearly wrong. */
export function generateInstructionTask_simpleAlternative({
  customOption,
  ...options
}: Options & { customOption?: string }): void {
  const { learnLu, entryObj } = options;
  const alternative = customOption || findEasyTextAlternative(options);
  if (!alternative) {
    console.error('No wrong text for', learnLu, options);
    throw new Error('1Wr44Q');
  }
  const translation = learnLu.getTranslation();
  const optionRows = [[translation], [alternative]];
  if (Math.random() < 0.5) optionRows.reverse();
  entryObj.task = new Task_Options({
    taskType: instructionTaskType,
    customHeader: globalThis.trans('Choose the correct translation'),
    mainLu: learnLu,
    optionRows,
    customQuestionAnswer: translation,
    showMainLuCaptionsOnSubmit: true,
    extraParams: { isInstructionTask: true },
  });
}

/**
 * The wrong text: something simple that the learner has met, of about the same length, and not always the same. What
 * means nearly the same as the sign is never offered.
 */
export function findEasyTextAlternative({ learnLu, entryObj, varObj }: Options): string {
  const candidates = getCandidates(learnLu, entryObj, varObj);
  if (candidates.size === 0) throw new Error('2eV5X');
  const isFirstEver = !previousScoredLearnLu && getLUHs().length === 0;
  const order = isFirstEver
    ? [...candidates.values()]
    : scoreCandidates(learnLu, candidates).sort((one, other) => other.score - one.score);
  const choice = order.find(({ lu }) => !getIfNoWrongAnswer(lu, learnLu));
  if (!choice) throw new Error('7fBtg');

  const text = choice.lu.getTranslation();
  easyAlternativeCountByText.set(text, (easyAlternativeCountByText.get(text) ?? 0) + 1);
  previousScoredLearnLu = learnLu;
  entryObj.easyAlternative = text;
  entryObj.easyAlternativeIsLuh = Boolean(getLUH(choice.lu));
  return text;
}

interface Candidate {
  lu: LanguageUnit;
  basePoints: number;
}

/** By text. Of several signs with the same text, the first counts. */
function getCandidates(
  learnLu: LanguageUnit,
  entryObj: EntryObj,
  varObj: LessonVarObj,
): Map<string, Candidate> {
  // Learners who know hundreds of signs wait for this before a lesson begins.
  varObj.knownSignsByText ??= getByText(getLUsWithLUH());
  const entriesBefore = varObj.entryArr.slice(0, varObj.entryArr.indexOf(entryObj));
  const taughtBefore = entriesBefore.filter((entry) => entry.isInstruction).map((entry) => entry.learnLu);
  const easyAlternative = learnLu.getEasyAlternative();
  const candidates = new Map<string, Candidate>();
  const add = (lusByText: Map<string, LanguageUnit>, basePoints: number) => {
    lusByText.forEach((lu, text) => {
      if (!candidates.has(text)) candidates.set(text, { lu, basePoints });
    });
  };
  if (easyAlternative) add(getByText([easyAlternative]), points.ofEasyAlternative);
  add(getByText(getEarlySimpleInstructionAlternatives()), points.ofEarlyWord);
  add(getByText(taughtBefore), points.ofSignTaughtBefore);
  add(varObj.knownSignsByText, points.ofKnownSign);
  return candidates;
}

function getByText(lus: LanguageUnit[]): Map<string, LanguageUnit> {
  const byText = new Map<string, LanguageUnit>();
  for (const lu of lus) {
    const text = lu.getTranslation();
    if (text && !byText.has(text)) byText.set(text, lu);
  }
  return byText;
}

function scoreCandidates(learnLu: LanguageUnit, candidates: Map<string, Candidate>) {
  const { length } = learnLu.getTranslation();
  const isSpelled = getIfLooksLikeFingerspellingContained(learnLu);
  const isSentence = learnLu.getIfSentence();
  const getPoints = (isSame: boolean) => (isSame ? POINTS_OF_SAME_KIND : -POINTS_OF_SAME_KIND);
  const scored: { lu: LanguageUnit; score: number }[] = [];
  // Learners who know the whole course have thousands: `forEach` takes no time to unpack them.
  candidates.forEach(({ lu, basePoints }, text) => {
    const score =
      basePoints +
      Math.random() * CHANCE_POINTS +
      getPoints(getIfSpelled(text) === isSpelled) +
      getPoints(lu.getIfSentence() === isSentence) -
      Math.abs(text.length - length) -
      REPETITION_FACTOR * Math.sqrt(easyAlternativeCountByText.get(text) ?? 0);
    scored.push({ lu, score });
  });
  return scored;
}

function getIfSpelled(text: string): boolean {
  let isSpelled = isSpelledByText.get(text);
  if (isSpelled === undefined) {
    isSpelled = getIfLooksLikeFingerspellingContained(text);
    isSpelledByText.set(text, isSpelled);
  }
  return isSpelled;
}

const earlyLuIds = ['Hello', 'Goodbye', 'You', 'Me', 'House', 'Car'];
const earlyLuIdsNorway = ['Du', 'Jeg', 'Hus', 'Bil', 'Hund'];

/** Simple words for those who know no signs yet. */
export function getEarlySimpleInstructionAlternatives(): LanguageUnit[] {
  return (settings.isNorway ? earlyLuIdsNorway : earlyLuIds).flatMap((luId) => getLU(luId) ?? []);
}
