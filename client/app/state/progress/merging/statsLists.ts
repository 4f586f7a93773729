import { getRandomIntBetween0AndN, type Seed } from '@/state/learnFlow/random/getRandomIntBetween0AndN';
import type { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';

const DAY_MS = 86_400_000;

/**
 * The statistics hold lists that grow for years, and change with a lesson, a practice or a day, not with an answer. So an
 * answer is stored and sent without them.
 */
const LISTS = new Set([
  'lessonCompletionHistoriesById',
  'lessonEnterHistoriesById',
  'repSessionCompletions',
  'daysUserVisitedApp',
  'notifications',
  'appInstances',
]);

export function pickLists(stats: object): StoredRecord {
  return Object.fromEntries(Object.entries(stats).filter(([field]) => LISTS.has(field)));
}

export function withoutLists(stats: object): StoredRecord {
  return Object.fromEntries(Object.entries(stats).filter(([field]) => !LISTS.has(field)));
}

/** Of the lists only what was added in the last week. Merged into an older copy, that makes it complete. */
export function withRecentEntries(stats: Stats): StoredRecord {
  const isRecent = (time?: Date) => Date.now() - Number(time) < 7 * DAY_MS;
  const ofHistories = <History>(
    histories: Record<string, History>,
    getRecent: (history: History) => object,
  ) =>
    Object.fromEntries(
      Object.entries(histories)
        .map(([id, history]) => [id, getRecent(history)] as const)
        .filter(([, recent]) => Object.values(recent)[0].length > 0),
    );
  return {
    ...stats,
    lessonCompletionHistoriesById: ofHistories(stats.lessonCompletionHistoriesById, ({ completions }) => ({
      completions: completions.filter(({ when }) => isRecent(when)),
    })),
    lessonEnterHistoriesById: ofHistories(stats.lessonEnterHistoriesById, ({ dateArr }) => ({
      dateArr: dateArr.filter(isRecent),
    })),
    repSessionCompletions: stats.repSessionCompletions.filter(({ whenCompleted }) => isRecent(whenCompleted)),
    daysUserVisitedApp: stats.daysUserVisitedApp.filter(isRecent),
    appInstances: stats.appInstances
      .filter(({ lastClientUpdate }) => isRecent(lastClientUpdate))
      .map((device) => ({ ...device, daysOfActivity: device.daysOfActivity?.filter(isRecent) })),
  };
}

/**
 * A number that tells apart what two copies of the lists hold. Each entry adds a share of its own, whatever else is there:
 * the same new entry changes the number of either copy in the same way.
 */
export function getDigestOfLists(stats: StoredRecord): number {
  return getSharesOfEntries(stats).reduce((digest, share) => (digest + share) | 0, 0);
}

const draw = (seed: Seed) => getRandomIntBetween0AndN(2 ** 32 - 1, seed);

/** Copies may hold their times as dates or as texts. */
function getSharesOfEntries(stats: StoredRecord): number[] {
  const asList = (list: unknown): StoredRecord[] => (Array.isArray(list) ? list : []);
  const toMs = (time: unknown) => (typeof time === 'string' ? Date.parse(time) : Number(time)) || 0;
  const getShares = (kind: string, times: unknown[], unitMs = 1) => {
    const share = draw(kind);
    return times.map((time) => draw(share ^ Math.floor(toMs(time) / unitMs)));
  };
  const histories = (field: string) => Object.entries<StoredRecord | null>(stats[field] ?? {});
  return [
    ...histories('lessonCompletionHistoriesById').flatMap(([id, history]) => {
      const times = asList(history?.completions).map((completion) => completion?.when);
      // Two copies of one event can differ by less than a second
      return getShares(`finished ${id}`, times, 1000);
    }),
    ...histories('lessonEnterHistoriesById').flatMap(([id, history]) =>
      getShares(`entered ${id}`, asList(history?.dateArr)),
    ),
    ...getShares(
      'practised',
      asList(stats.repSessionCompletions).map((session) => session?.whenStarted),
    ),
    ...getShares('visited', asList(stats.daysUserVisitedApp), DAY_MS),
    ...asList(stats.appInstances).flatMap((device) => [
      ...getShares(`changed ${device?.id}`, [device?.lastClientUpdate]),
      ...getShares(`used ${device?.id}`, asList(device?.daysOfActivity), DAY_MS),
    ]),
  ];
}
