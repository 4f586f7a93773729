import type { LanguageUnitHistory } from './LanguageUnitHistory';

/** All values stored for each sign, with their short keys. 0 and undefined aren't stored. */
export const luhParamRegistry = {
  /** Correct answers and well-remembered flash cards. */
  countCorrect: { key: 'cc', type: 'count' },
  /** Correct answers since the last mistake. */
  streakCorrect: { key: 'sc', type: 'streak' },
  lastSuccess: { key: 'ls', type: 'timestamp' },
  /** Days with a correct answer since the last mistake. */
  streakCorrectDays: { key: 'scd', type: 'streak' },
  countWrong: { key: 'cw', type: 'count' },
  streakWrong: { key: 'sw', type: 'streak' },
  lastMistake: { key: 'lm', type: 'timestamp' },
  countIndSuccess: { key: 'cis', type: 'count' },
  streakIndSuccess: { key: 'sis', type: 'streak' },
  lastIndSuccess: { key: 'lis', type: 'timestamp' },
  /** Indirect mistakes: the learner gave this sign as a wrong answer. */
  countIndMistake: { key: 'cim', type: 'count' },
  streakIndMistake: { key: 'sim', type: 'streak' },
  lastIndMistake: { key: 'lim', type: 'timestamp' },
  countSeen: { key: 'cse', type: 'count' },
  /** Days on which the sign was shown. */
  streakSeenDays: { key: 'ssd', type: 'streak' },
  lastSeen: { key: 's', type: 'timestamp' },
} as const;

type Registry = typeof luhParamRegistry;
export type LuhParam = keyof Registry;
export type LuhKey = Registry[LuhParam]['key'];
type TimestampParam = {
  [Param in LuhParam]: Registry[Param]['type'] extends 'timestamp' ? Param : never;
}[LuhParam];

const getKeys = (isWanted: (type: string) => boolean): LuhKey[] =>
  Object.values(luhParamRegistry)
    .filter(({ type }) => isWanted(type))
    .map(({ key }) => key);

export const countAndStreakShorthands = getKeys((type) => type !== 'timestamp');
export const timestampShorthands = getKeys((type) => type === 'timestamp');

/** Returns a stored value. Counts and streaks default to 0, times to undefined. */
export function getParam(luh: LanguageUnitHistory, name: TimestampParam): number | undefined;
export function getParam(luh: LanguageUnitHistory, name: Exclude<LuhParam, TimestampParam>): number;
export function getParam(luh: LanguageUnitHistory, name: LuhParam): number | undefined;
export function getParam(luh: LanguageUnitHistory, name: LuhParam): number | undefined {
  const { key, type } = getEntry(name);
  return luh[key] ?? (type === 'timestamp' ? undefined : 0);
}

export function setParam(luh: LanguageUnitHistory, name: LuhParam, value?: number | null): void {
  const { key } = getEntry(name);
  if (value) luh[key] = value;
  else delete luh[key];
}

function getEntry(name: LuhParam): Registry[LuhParam] {
  const entry = luhParamRegistry[name];
  if (!entry) throw new Error(`Unknown LUH param: ${name}`);
  return entry;
}

function increase(luh: LanguageUnitHistory, name: Exclude<LuhParam, TimestampParam>): void {
  setParam(luh, name, getParam(luh, name) + 1);
}

function reset(luh: LanguageUnitHistory, ...names: LuhParam[]): void {
  for (const name of names) setParam(luh, name, 0);
}

/** Returns the start of the time's local day, by default of today. */
export function getStartOfDayMs(ms?: number | null): number {
  return new Date(ms || Date.now()).setHours(0, 0, 0, 0);
}

/** Counts a day once, however often something happens on it. */
function countDay(
  luh: LanguageUnitHistory,
  streak: 'streakCorrectDays' | 'streakSeenDays',
  last: number | undefined,
  now: number,
): void {
  if (!last) setParam(luh, streak, 1);
  else if (getStartOfDayMs(last) < getStartOfDayMs(now)) increase(luh, streak);
}

export function updateParamsOnCorrectResponse(luh: LanguageUnitHistory): void {
  const now = Date.now();
  increase(luh, 'countCorrect');
  increase(luh, 'streakCorrect');
  reset(luh, 'streakWrong');
  countDay(luh, 'streakCorrectDays', getParam(luh, 'lastSuccess'), now);
  setParam(luh, 'lastSuccess', now);
}

export function updateParamsOnWrongResponse(luh: LanguageUnitHistory): void {
  increase(luh, 'countWrong');
  increase(luh, 'streakWrong');
  reset(luh, 'streakCorrect', 'streakCorrectDays');
  setParam(luh, 'lastMistake', Date.now());
}

/** Updates the history of a sign that the learner gave as a wrong answer. */
export function updateParamsOnIndirectMistake(luh: LanguageUnitHistory): void {
  increase(luh, 'countIndMistake');
  increase(luh, 'streakIndMistake');
  reset(luh, 'streakIndSuccess', 'streakCorrect', 'streakCorrectDays');
  setParam(luh, 'lastIndMistake', Date.now());
}

export function updateParamsOnExposure(luh: LanguageUnitHistory): void {
  const now = Date.now();
  increase(luh, 'countSeen');
  countDay(luh, 'streakSeenDays', getParam(luh, 'lastSeen'), now);
  setParam(luh, 'lastSeen', now);
}

/** The app didn't exist before this day. A phone with an empty battery can start in 1970. */
const FIRST_DAY_MS = Date.UTC(2026, 0);

/** Removes future times, written while the clock was wrong: until then, the sign would count as just seen. */
export function removeFutureTimes(history: Partial<Record<LuhKey, number>>): void {
  const now = Date.now();
  if (now < FIRST_DAY_MS) return;
  for (const key of timestampShorthands) if ((history[key] ?? 0) > now) history[key] = now;
}
