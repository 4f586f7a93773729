import type { Database } from '../database/openDatabase';
import { Refusal } from '../Refusal';
import { hashOf } from './hashOf';

const HOUR_MS = 60 * 60 * 1000;
const DAY_MS = 24 * HOUR_MS;

/**
 * How often something may happen each hour and each day: to one address, from one sender, to one address from one sender,
 * and altogether. One sender alone reaches no limit that shuts an address out, and a class of learners shares a sender.
 */
const allowed = {
  'codes sent': { pair: [12, 24], address: [24, 48], sender: [120, 300], all: [2000, 10_000] },
  'wrong codes': { pair: [10, 10], address: [20, 30], sender: [30, 60], all: [200, 500] },
} satisfies Record<string, Record<string, [perHour: number, perDay: number]>>;

type Deed = keyof typeof allowed;

/** Counts what could be used for guessing and for bothering people. The counts survive a restart. */
export function createLimits(database: Database) {
  function getCounters(deed: Deed, address: string, sender: string) {
    const subjects = { pair: `${address} ${sender}`, address, sender, all: '' };
    return Object.entries(allowed[deed]).flatMap(([kind, numbers]) =>
      [HOUR_MS, DAY_MS].map((ms, index) => {
        const period = Math.floor(Date.now() / ms);
        const name = [deed, kind, subjects[kind as keyof typeof subjects], ms, period].join();
        return {
          // Whose address it is stays unknown to those who read the database
          id: hashOf(name),
          endsAtMs: (period + 1) * ms,
          limit: numbers[index]!,
        };
      }),
    );
  }

  return {
    refuseTooMany(deed: Deed, address: string, sender: string): void {
      for (const { id, limit } of getCounters(deed, address, sender)) {
        const row = database.get('SELECT number FROM counters WHERE id = ?', id);
        if (Number(row?.number ?? 0) >= limit) throw new Refusal(429, `Too many ${deed}; try again later`);
      }
    },

    count(deed: Deed, address: string, sender: string): void {
      database.transaction(() => {
        database.run('DELETE FROM counters WHERE endsAtMs < ?', Date.now());
        for (const { id, endsAtMs } of getCounters(deed, address, sender)) {
          database.run(
            'INSERT INTO counters VALUES (?, 1, ?) ON CONFLICT (id) DO UPDATE SET number = number + 1',
            id,
            endsAtMs,
          );
        }
      });
    },
  };
}
