import type { Page } from 'playwright-core';
import { openGallery } from '../e2e/openGallery';
import type { BenchRow } from './row';

let page: Page | undefined;

async function measureMounting(kind: 'Div' | 'View'): Promise<number> {
  if (!page) {
    page = await openGallery('Mounting');
    await page.waitForFunction(() => globalThis.measureMounting);
  }
  return page.evaluate((what) => globalThis.measureMounting!(what), kind);
}

export const rows: BenchRow[] = [
  {
    name: 'mount 500 Divs (baseline: as many plain views)',
    measure: () => measureMounting('Div'),
    baseline: () => measureMounting('View'),
    goal: { ratioAtMost: 2 },
    runs: 15,
  },
];
