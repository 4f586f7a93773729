import { doSearch } from '@/state/collections/search/doSearch';
import { doSearchChunk } from '@/state/collections/search/searchSets';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import { getLUsAsArr, resetLanguageUnits } from '@/state/content/languageUnits';
import { gState, ResetOnLogout } from '@/state/core/gState';
import { makeFullTables, SIGN_COUNT } from './fullCourse';
import type { BenchRow } from './row';

const queries = ['thank you', 'grandmother', 'i want coffee', 'xyz'];

/** Resets the app to a new learner with the full course. */
function openDictionary(): void {
  if (getLUsAsArr().length < SIGN_COUNT) {
    gState.contentData = joinContentTables(makeFullTables());
    resetLanguageUnits();
    getLUsAsArr();
  }
  Object.assign(gState, new ResetOnLogout());
}

/** Types a query letter by letter. Returns the time of the slowest key. */
function measureSlowestKey(): number {
  const times = queries.flatMap((query) =>
    [...query].map((_, index) => {
      const start = performance.now();
      doSearch({ queryStr: query.slice(0, index + 1), dontRerender: true });
      return performance.now() - start;
    }),
  );
  return Math.max(...times);
}

export const rows: BenchRow[] = [
  {
    name: `slowest key in the dictionary of ${SIGN_COUNT} signs, typed as soon as it opens`,
    measure: () => {
      openDictionary();
      return measureSlowestKey();
    },
    goal: { atMost: 8 },
  },
  {
    name: 'the same a moment later',
    measure: async () => {
      openDictionary();
      while (!(await doSearchChunk({ chunkMs: 50 })).done);
      return measureSlowestKey();
    },
    goal: { atMost: 3 },
  },
];
