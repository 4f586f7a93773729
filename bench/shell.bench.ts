import type { Page } from 'playwright-core';
import { openAt } from '../e2e/app';
import { type BenchRow, CPU_SLOWDOWN, onPhone } from './row';

const CHANGES = 10;
let openPage: Promise<Page> | undefined;

/** Returns the average time from `goPage` until the browser has painted the new page. */
async function measurePageChange(): Promise<number> {
  openPage ??= openAt('/page/HomePage', { cpuSlowdown: CPU_SLOWDOWN });
  return (await openPage).evaluate(async (changes) => {
    const nextPaint = () =>
      new Promise<void>((painted) => requestAnimationFrame(() => setTimeout(painted, 0)));
    let total = 0;
    for (let change = 0; change < changes; change++) {
      await nextPaint();
      const startedAt = performance.now();
      const [page, tab] =
        change % 2 ? (['ProfilePage', 'Profile'] as const) : (['BrowsePage', 'Signs'] as const);
      globalThis.goPage!(page);
      do await nextPaint();
      while (document.querySelector('[role=tab][aria-selected=true]')?.textContent !== tab);
      total += performance.now() - startedAt;
    }
    return total / changes;
  }, CHANGES);
}

export const rows: BenchRow[] = [
  {
    name: `goPage to the next painted page, ${onPhone}`,
    measure: measurePageChange,
  },
];
