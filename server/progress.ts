import { getIdOfRecord, mergePushedObject } from '@/state/progress/merging/learnerRecords';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import type { User } from './accounts/accounts';
import type { Database } from './database/openDatabase';
import { asList, asRecord, asTime, type Fields } from './input';
import { Refusal } from './Refusal';

/** Nobody reaches them by learning. They keep a single account from filling the disk and from holding up the others. */
const limits = {
  objectsAtOnce: 20_000,
  idLength: 500,
  bytesOfObject: 8_000_000,
  bytesOfUser: 64_000_000,
  activitiesOfUser: 100_000,
};

interface Completion {
  when?: unknown;
  whenCompleted?: unknown;
  score0to1?: unknown;
}

/** What learners did. Two copies of an object are merged, so that an older one never replaces newer progress. */
export function createProgress(database: Database) {
  function readObject(user: User, id: string): StoredRecord | undefined {
    const row = database.get('SELECT json FROM objects WHERE userId = ? AND id = ?', user.id, id);
    return row ? JSON.parse(String(row.json)) : undefined;
  }

  /** Devices compare the number with what they have sent themselves: where it differs, another device sent something. */
  function readStats(user: User): StoredRecord | null {
    const stats = readObject(user, 'StatsObj');
    const row = database.get(
      "SELECT total(json_extract(json, '$.pushCount')) AS count FROM objects WHERE userId = ? AND id != 'StatsObj'",
      user.id,
    );
    return stats ? { ...stats, historiesVersion: row?.count } : null;
  }

  function storeObject(user: User, pushed: StoredRecord): void {
    const id = getIdOfRecord(pushed);
    if (!id || id.length > limits.idLength) throw new Refusal(400, 'This is no progress object');
    const json = JSON.stringify(mergeOrRefuse(readObject(user, id), pushed));
    if (json.length > limits.bytesOfObject) throw new Refusal(413, 'This progress object is too large');
    database.run('INSERT OR REPLACE INTO objects VALUES (?, ?, ?)', user.id, id, json);
  }

  /** Within the transaction, so that nothing stays of what was too much. */
  function refuseAbove(limit: number, sql: string, user: User): void {
    const row = database.get(sql, user.id);
    if (Number(row?.amount) > limit) throw new Refusal(413, 'This account holds too much');
  }

  function refuseTooManyActivities(user: User): void {
    const sql = 'SELECT count(*) AS amount FROM activities WHERE userId = ?';
    refuseAbove(limits.activitiesOfUser, sql, user);
  }

  function addActivity(
    user: User,
    kind: 'lesson' | 'practice' | 'open',
    at: unknown,
    lessonId = '',
    score?: unknown,
  ): number {
    if (lessonId.length > limits.idLength) throw new Refusal(400, 'This is no lesson');
    return database.run(
      'INSERT OR IGNORE INTO activities VALUES (?, ?, ?, ?, ?)',
      user.id,
      kind,
      lessonId,
      asTime(at, 'The time of an activity'),
      typeof score === 'number' ? score : null,
    );
  }

  return {
    updateObjects(user: User, body: Fields): string {
      const objects = asList(body.objectsToStore, 'objectsToStore', limits.objectsAtOnce);
      database.transaction(() => {
        for (const object of objects) storeObject(user, asRecord(object, 'An object'));
        const sql = 'SELECT total(octet_length(json)) AS amount FROM objects WHERE userId = ?';
        refuseAbove(limits.bytesOfUser, sql, user);
      });
      return 'Success';
    },

    getUserObjects(user: User) {
      const rows = database.all('SELECT id, json FROM objects WHERE userId = ?', user.id);
      const withPrefix = (prefix: string) =>
        rows.filter(({ id }) => String(id).startsWith(prefix)).map(({ json }) => JSON.parse(String(json)));
      return {
        languageUnitHistoryObjects: withPrefix('LUH_'),
        lessonHistoryObjects: withPrefix('LH_'),
        statsObject: readStats(user),
      };
    },

    getStatsObject: (user: User | null) => (user ? { statsObject: readStats(user) } : {}),

    /** Whether the server knows as much as the device. If not, the device gets the server's copy to merge. */
    checkProgressSummary(user: User, summary: Fields) {
      const serverStats = readObject(user, 'StatsObj');
      const own = summarise(serverStats);
      const isSame = Object.entries(own).every(([field, value]) => (summary[field] ?? null) === value);
      return isSame ? { match: true } : { match: false, serverStats };
    },

    registerAppOpen(user: User, body: Fields): string {
      database.transaction(() => {
        addActivity(user, 'open', body.when);
        refuseTooManyActivities(user);
      });
      return 'Success';
    },

    /** The backup only grows: it brings back completions that a statistics object has lost. */
    addToBackup(user: User, body: Fields) {
      const stats = asRecord(body.statsObj, 'statsObj');
      return database.transaction(() => {
        let addedCount = 0;
        for (const [lessonId, completion] of getLessonCompletions(stats)) {
          addedCount += addActivity(user, 'lesson', completion.when, lessonId, completion.score0to1);
        }
        for (const { whenCompleted, score0to1 } of getPracticeCompletions(stats)) {
          addedCount += addActivity(user, 'practice', whenCompleted, '', score0to1);
        }
        refuseTooManyActivities(user);
        return { addedCount };
      });
    },

    getBackup(user: User) {
      const days = new Map<string, { lessonCompletions: Fields[]; repSessionCompletions: Fields[] }>();
      const rows = database.all(
        "SELECT * FROM activities WHERE userId = ? AND kind IN ('lesson', 'practice') ORDER BY at",
        user.id,
      );
      for (const { kind, lessonId, at, score } of rows) {
        const key = String(at).slice(0, 10);
        const day = days.get(key) ?? { lessonCompletions: [], repSessionCompletions: [] };
        days.set(key, day);
        const completion = { when: at, ...(score !== null && { score0to1: score }) };
        if (kind === 'lesson') day.lessonCompletions.push({ lessonId, ...completion });
        else day.repSessionCompletions.push(completion);
      }
      return { userDaysBackup: { days: [...days.values()] } };
    },
  };
}

/** A broken copy must not take the place of what the learner has done. */
function mergeOrRefuse(stored: StoredRecord | undefined, pushed: StoredRecord): StoredRecord {
  const holdsMore = (value: unknown) => typeof value === 'object' && value !== null;
  const isBroken = ([field, value]: [string, unknown]) =>
    holdsMore(value) && pushed[field] && !holdsMore(pushed[field]);
  try {
    if (!Object.entries(stored ?? {}).some(isBroken)) return mergePushedObject(stored, pushed);
  } catch (error) {
    report('mergeOrRefuse', error);
  }
  throw new Refusal(400, 'This progress object is broken');
}

function getLessonCompletions(stats: Fields | undefined): [lessonId: string, Completion][] {
  const histories = (stats?.lessonCompletionHistoriesById ?? {}) as Record<string, Fields>;
  return Object.entries(histories).flatMap(([lessonId, history]) => {
    const completions = history?.completions ?? history?.arr ?? [];
    return (Array.isArray(completions) ? completions : [])
      .filter((completion) => completion?.when)
      .map((completion): [string, Completion] => [lessonId, completion]);
  });
}

function getPracticeCompletions(stats: Fields | undefined): Completion[] {
  const completions = stats?.repSessionCompletions;
  return (Array.isArray(completions) ? completions : []).filter((completion) => completion?.whenCompleted);
}

function getLatest(times: unknown[]): string | null {
  const latest = times.reduce<number>(
    (latestMs, time) => Math.max(latestMs, Number(new Date(String(time)))),
    0,
  );
  return latest > 0 ? new Date(latest).toISOString() : null;
}

function summarise(stats: Fields | undefined): Fields {
  const lessons = getLessonCompletions(stats);
  const practices = getPracticeCompletions(stats);
  return {
    lessonCompletionCount: lessons.length,
    repSessionCompletionCount: practices.length,
    whenLastLessonCompletion: getLatest(lessons.map(([, { when }]) => when)),
    whenLastRepSessionCompletion: getLatest(practices.map(({ whenCompleted }) => whenCompleted)),
  };
}
