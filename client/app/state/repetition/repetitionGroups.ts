import { gState } from '@/state/core/gState';
import { getLUH, getLUHs } from '@/state/progress/getLUH';
import type { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';
import { getIfRepeatedInSession, getNumberOfLUsRepeatedInSession } from './repeatedLus';

// All signs that the learner has seen, sorted by urgency. Sorted once; later, only answered signs move.

export interface SecondaryGroup {
  number: number;
  luhsById: Record<string, LanguageUnitHistory>;
  /** The most urgent first. */
  sortedArr: LanguageUnitHistory[];
}

export interface RepetitionVars {
  groupsObj: GroupsObj;
  primaryGroupById: Record<string, PrimaryGroupKey>;
  secondaryGroupById: Record<string, string>;
  numberOfLuhsRepeatedOnLastUpdate: number;
}

type GroupsObj = Record<PrimaryGroupKey, Record<string, SecondaryGroup>>;
type PrimaryGroupKey = keyof typeof secondaryGroupKeys;

const LONGEST_TRANSLATION = 35;
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const groupsByMsSinceLastShown: [key: string, moreThanMs: number][] = [
  ['NOT_SHOWN_LAST_200_DAYS', 200 * DAY],
  ['NOT_SHOWN_LAST_140_DAYS', 140 * DAY],
  ['NOT_SHOWN_LAST_90_DAYS', 90 * DAY],
  ['NOT_SHOWN_LAST_30_DAYS', 30 * DAY],
  ['NOT_SHOWN_LAST_20_DAYS', 20 * DAY],
  ['NOT_SHOWN_LAST_10_DAYS', 10 * DAY],
  ['NOT_SHOWN_LAST_5_DAYS', 5 * DAY],
  ['NOT_SHOWN_LAST_48_HOURS', 48 * HOUR],
  ['NOT_SHOWN_LAST_14_HOURS', 14 * HOUR],
  ['NOT_SHOWN_LAST_5_HOURS', 5 * HOUR],
  ['NOT_SHOWN_LAST_HOUR', HOUR],
  ['NOT_SHOWN_LAST_20_MINUTES', HOUR / 3],
  ['SHOWN_LAST_20_MINUTES', Number.NEGATIVE_INFINITY],
];

const MUCH_REPETITION = 'MUCH-REPETITION-WITH-USER-RECALL-SCORE_';
const repetitionLimits = [5, 10, 20, 30, 50, 70, 100, 150, 200, 300, 400, 500, 1000];

const weakGroups = ['RECALL_SCORE_1', 'RECALL_SCORE_2', 'RECALL_SCORE_2.5'];

const secondaryGroupKeys = {
  REPEATED_IN_SESSION_BUT_NOT_LEARNT: weakGroups,
  NOT_LEARNT_AND_NOT_REPEATED_IN_SESSION: weakGroups,
  LEARNT_BUT_ONLY_RECALL_SCORE_3: ['NOT_SHOWN_IN_SESSION', 'SHOWN_IN_SESSION'],
  RECALL_SCORE_4_AND_NOT_SHOWN_IN_SESSION: groupsByMsSinceLastShown.map(([key]) => key),
  RECALL_SCORE_4_AND_SHOWN_IN_SESSION: [
    ...repetitionLimits.map((limit) => `${MUCH_REPETITION}<${limit}`),
    `${MUCH_REPETITION}>1000`,
  ],
};

/** Returns the groups. Don't change them. */
export function getRepetitionGroupsObj(): GroupsObj {
  const now = new Date();
  gState.repetitionVars ??= build(now);
  updateAnswered(gState.repetitionVars, now);
  return gState.repetitionVars.groupsObj;
}

export function initialRepetitionGroupsObj(): GroupsObj {
  const createGroup = (): SecondaryGroup => ({ number: 0, luhsById: {}, sortedArr: [] });
  const groups = Object.entries(secondaryGroupKeys).map(([primaryKey, keys]) => [
    primaryKey,
    Object.fromEntries(keys.map((key) => [key, createGroup()])),
  ]);
  return Object.fromEntries(groups);
}

function build(now: Date): RepetitionVars {
  const vars: RepetitionVars = {
    groupsObj: initialRepetitionGroupsObj(),
    primaryGroupById: {},
    secondaryGroupById: {},
    numberOfLuhsRepeatedOnLastUpdate: getNumberOfLUsRepeatedInSession(),
  };
  for (const luh of getLUHs()) placeLanguageUnitHistoryInGroupsObj(vars, luh, now)?.sortedArr.push(luh);
  for (const group of Object.values(vars.groupsObj).flatMap((groups) => Object.values(groups))) {
    group.sortedArr.sort((a, b) => getMsOfLastActivity(a) - getMsOfLastActivity(b));
  }
  return vars;
}

function updateAnswered(vars: RepetitionVars, now: Date): void {
  for (const lu of gState.LUsRepeatedDuringSession.slice(vars.numberOfLuhsRepeatedOnLastUpdate)) {
    const luh = getLUH(lu);
    if (!luh) continue;
    removeGroupPlacing(vars, luh);
    const group = placeLanguageUnitHistoryInGroupsObj(vars, luh, now);
    if (group) updateSortedArr(group, luh);
  }
  vars.numberOfLuhsRepeatedOnLastUpdate = getNumberOfLUsRepeatedInSession();
}

/** Adds a history to its group. Skips signs whose translation is too long for a card. */
export function placeLanguageUnitHistoryInGroupsObj(
  vars: RepetitionVars,
  luh: LanguageUnitHistory,
  now: Date,
): SecondaryGroup | undefined {
  const translation = luh.getLU()?.getTranslation();
  if (!translation || translation.length > LONGEST_TRANSLATION) return undefined;
  const [primaryKey, secondaryKey] = getGroupKeys(luh, now);
  const group = vars.groupsObj[primaryKey][secondaryKey]!;
  group.number++;
  group.luhsById[luh.getId()] = luh;
  vars.primaryGroupById[luh.getId()] = primaryKey;
  vars.secondaryGroupById[luh.getId()] = secondaryKey;
  return group;
}

function getGroupKeys(luh: LanguageUnitHistory, now: Date): [PrimaryGroupKey, string] {
  const recallScore = luh.getRecallScore();
  const isRepeated = getIfRepeatedInSession(luh);
  if (recallScore < 3) {
    const key = isRepeated ? 'REPEATED_IN_SESSION_BUT_NOT_LEARNT' : 'NOT_LEARNT_AND_NOT_REPEATED_IN_SESSION';
    return [key, `RECALL_SCORE_${recallScore}`];
  }
  if (recallScore === 3) {
    return ['LEARNT_BUT_ONLY_RECALL_SCORE_3', isRepeated ? 'SHOWN_IN_SESSION' : 'NOT_SHOWN_IN_SESSION'];
  }
  if (!isRepeated) {
    const ms = luh.getMsSinceLastShown(now);
    const [key] = groupsByMsSinceLastShown.find(([, moreThanMs]) => ms > moreThanMs)!;
    return ['RECALL_SCORE_4_AND_NOT_SHOWN_IN_SESSION', key];
  }
  const repetition = luh.getMuchRecentRepetitionWithUserRecallScore(now);
  const limit = repetitionLimits.find((other) => repetition < other);
  return ['RECALL_SCORE_4_AND_SHOWN_IN_SESSION', MUCH_REPETITION + (limit ? `<${limit}` : '>1000')];
}

export function removeGroupPlacing(vars: RepetitionVars, luh: LanguageUnitHistory): void {
  const id = luh.getId();
  const primaryKey = vars.primaryGroupById[id];
  const secondaryKey = vars.secondaryGroupById[id];
  if (!primaryKey || !secondaryKey) return;
  const group = vars.groupsObj[primaryKey][secondaryKey]!;
  group.number--;
  group.sortedArr = group.sortedArr.filter((other) => other.getId() !== id);
  delete group.luhsById[id];
  delete vars.primaryGroupById[id];
  delete vars.secondaryGroupById[id];
}

/** Inserts a history into the sorted list of its group. */
export function updateSortedArr(group: SecondaryGroup, luh: LanguageUnitHistory): void {
  const index = group.sortedArr.findIndex((other) => aIsHigherPriorityThanB(luh, other));
  group.sortedArr.splice(index < 0 ? group.sortedArr.length : index, 0, luh);
}

/** Returns whether `a` comes before `b`: signs seen longest ago come first. */
export function aIsHigherPriorityThanB(a: LanguageUnitHistory, b: LanguageUnitHistory): boolean {
  return getMsOfLastActivity(a) <= getMsOfLastActivity(b);
}

function getMsOfLastActivity(luh: LanguageUnitHistory): number {
  return luh.getMostRecentActivityMs() || Number.MAX_SAFE_INTEGER;
}
