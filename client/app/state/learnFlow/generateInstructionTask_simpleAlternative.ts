import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { settings } from '@/state/core/settings';
import { Task_Options } from '@/state/tasks/Task_Options';
import type { EntryObj, LessonVarObj } from './pathGeneration/LessonVarObj';
import { areAlike } from './taskGeneration/areAlike';
import { getIfLooksLikeFingerspellingContained } from './taskGeneration/getIfLooksLikeFingerspellingContained';
import { getLUsWithLUH } from './taskGeneration/luPools';

interface Options {
  learnLu: LanguageUnit;
  entryObj: EntryObj;
  varObj: LessonVarObj;
}

export const instructionTaskType = 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION';

const points = { ofEasyAlternative: 15, ofSignTaughtBefore: 10, ofEarlyWord: 5, ofKnownSign: 5 };
const POINTS_OF_LIKE_SPELLING = 50;
const CHANCE_POINTS = 2;
const REPETITION_FACTOR = 5;

const easyAlternativeCountByText = new Map<string, number>();
let previousScoredLearnLu: LanguageUnit | undefined;
let earlyWords: string[] | undefined;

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
  if (candidates.length === 0) throw new Error('2eV5X');
  const usable = candidates.filter(({ lu }) => !areAlike(lu, learnLu));
  if (usable.length === 0) throw new Error('7fBtg');
  const scores = scoreCandidates(learnLu, usable);
  const [best] = [...scores].sort(([, one], [, other]) => other - one)[0]!;
  const isFirstEver = !previousScoredLearnLu && getLUsWithLUH().length === 0;
  const firstWord = getEarlySimpleInstructionAlternatives().find((text) => scores.has(text));
  const alternative = (isFirstEver && firstWord) || best;

  easyAlternativeCountByText.set(alternative, (easyAlternativeCountByText.get(alternative) ?? 0) + 1);
  previousScoredLearnLu = learnLu;
  entryObj.easyAlternative = alternative;
  entryObj.easyAlternativeIsLuh = getLUsWithLUH().some((lu) => lu.getTranslation() === alternative);
  return alternative;
}

interface Candidate {
  lu: LanguageUnit;
  basePoints: number;
}

function getCandidates(learnLu: LanguageUnit, entryObj: EntryObj, { entryArr }: LessonVarObj): Candidate[] {
  const easyAlternative = learnLu.getEasyAlternative();
  const taughtBefore = entryArr
    .slice(0, entryArr.indexOf(entryObj))
    .filter((entry) => entry.isInstruction)
    .map((entry) => entry.learnLu);
  const withPoints = (lus: LanguageUnit[], basePoints: number) => lus.map((lu) => ({ lu, basePoints }));
  return [
    ...withPoints(easyAlternative ? [easyAlternative] : [], points.ofEasyAlternative),
    ...withPoints(getEarlyLus(), points.ofEarlyWord),
    ...withPoints(taughtBefore, points.ofSignTaughtBefore),
    ...withPoints(getLUsWithLUH(), points.ofKnownSign),
  ];
}

/** By text. Of several signs with the same text, the first counts. */
function scoreCandidates(learnLu: LanguageUnit, candidates: Candidate[]): Map<string, number> {
  const { length } = learnLu.getTranslation();
  const isSpelled = getIfLooksLikeFingerspellingContained(learnLu);
  const scores = new Map<string, number>();
  for (const { lu, basePoints } of candidates) {
    const text = lu.getTranslation();
    if (!text) throw new Error('ql3Rx2y');
    if (scores.has(text)) continue;
    const looksAlike = getIfLooksLikeFingerspellingContained(text) === isSpelled;
    const score =
      basePoints +
      Math.random() * CHANCE_POINTS +
      (looksAlike ? POINTS_OF_LIKE_SPELLING : -POINTS_OF_LIKE_SPELLING) -
      Math.abs(text.length - length) -
      REPETITION_FACTOR * Math.sqrt(easyAlternativeCountByText.get(text) ?? 0);
    scores.set(text, score);
  }
  return scores;
}

const earlyLuIds = ['Hello', 'Goodbye', 'You', 'Me', 'House', 'Car'];
const earlyLuIdsNorway = ['Du', 'Jeg', 'Hus', 'Bil', 'Hund'];

function getEarlyLus(): LanguageUnit[] {
  return (settings.isNorway ? earlyLuIdsNorway : earlyLuIds).flatMap((luId) => getLU(luId) ?? []);
}

export function getEarlySimpleInstructionAlternatives(): string[] {
  earlyWords ??= getEarlyLus().map((lu) => lu.getTranslation());
  return earlyWords;
}
