import type { Page } from 'playwright-core';
import { closeApp, desktop, phone, smallPhone } from './app';
import { findFaults } from './findFaults';
import { getViewCount, openView, showNextView, waitForView } from './screenCycle';

afterAll(closeApp);

const LONGEST_REST_MS = 3000;

/** What comes in moving, or by the network, may take its time. */
async function waitForFaults(page: Page): Promise<string[]> {
  const deadline = Date.now() + LONGEST_REST_MS;
  for (;;) {
    const faults = await page.evaluate(findFaults);
    if (faults.length === 0 || Date.now() > deadline) return faults;
    await page.waitForTimeout(100);
  }
}

async function walk(size: { width: number; height: number }): Promise<Record<string, string[]>> {
  const page = await openView('', size);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  const faultsByView: Record<string, string[]> = {};
  for (let left = await getViewCount(page); left > 0; left--) {
    const viewId = await waitForView(page);
    const faults = [...(await waitForFaults(page)), ...errors.splice(0)];
    if (faults.length > 0) faultsByView[viewId] = faults;
    await showNextView(page);
  }
  return faultsByView;
}

test.each([
  ['a phone', phone],
  ['a small phone', smallPhone],
  ['a desk', desktop],
])(
  'on %s, every view is there, without an error and with all of its texts',
  async (_, size) => {
    expect(await walk(size)).toEqual({});
  },
  120_000,
);
