import type { Page } from 'playwright-core';
import { openAt, phone } from '../e2e/app';
import { type BenchRow, CPU_SLOWDOWN, onPhone } from './row';

const DONE_LESSONS = 130;
const MS_UNTIL_QUIET = 1000;
const SCROLL_PIXELS = 4000;
const PIXELS_PER_SECOND = 1500;

/** Opens a page other than the map, for a learner in the middle of the course. */
async function openElsewhere(): Promise<Page> {
  const page = await openAt('/page/ProfilePage');
  await page.evaluate((count) => {
    const lessons = getCourse().getLessons().slice(0, count);
    for (const lesson of lessons) secondaryStorage.addVal('DONE_LESSONS', lesson.getId());
  }, DONE_LESSONS);
  // Pages are prefetched, the map first and the dictionary late
  await page.waitForFunction(() => globalThis.pageLoader?.getPage('BrowsePage'));
  await page.waitForTimeout(MS_UNTIL_QUIET);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  return page;
}

async function measureOpening(): Promise<number> {
  const page = await openElsewhere();
  const ms = await page.evaluate(async () => {
    const nextPaint = () =>
      new Promise<void>((painted) => requestAnimationFrame(() => setTimeout(painted, 0)));
    await nextPaint();
    const startedAt = performance.now();
    globalThis.goPage!('HomePage');
    do await nextPaint();
    while (!document.querySelector('[aria-label$="next lesson"]'));
    return performance.now() - startedAt;
  });
  await page.context().close();
  return ms;
}

/** Scrolls the middle of the page. Returns the mean milliseconds per frame. */
async function scroll(page: Page): Promise<number> {
  const turns = page.evaluate(
    async (ms) => {
      const nextTurn = () => new Promise<number>(requestAnimationFrame);
      const startedAt = await nextTurn();
      let count = 0;
      let now = startedAt;
      for (; now < startedAt + ms; count++) now = await nextTurn();
      return (now - startedAt) / count;
    },
    (SCROLL_PIXELS * 1000) / PIXELS_PER_SECOND,
  );
  const session = await page.context().newCDPSession(page);
  await session.send('Input.synthesizeScrollGesture', {
    x: phone.width / 2,
    y: phone.height / 2,
    yDistance: -SCROLL_PIXELS,
    speed: PIXELS_PER_SECOND,
    // With emulated touch, Chromium ignores synthesized touch gestures
    gestureSourceType: 'mouse',
  });
  const msPerTurn = await turns;
  const distance = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)),
  );
  if (distance < SCROLL_PIXELS / 2) throw new Error(`It has moved by ${distance} pixels only`);
  await page.context().close();
  return msPerTurn;
}

async function scrollMap(): Promise<number> {
  const page = await openElsewhere();
  await page.getByRole('tab', { name: 'Home' }).tap();
  await page.getByRole('button', { name: /next lesson$/ }).waitFor();
  await page.waitForTimeout(MS_UNTIL_QUIET);
  return scroll(page);
}

/** Baseline: scrolls a page that is only a list of words. */
async function scrollPlainList(): Promise<number> {
  const page = await openElsewhere();
  await page.evaluate(() => {
    const words = Array.from({ length: 1000 }, (_, index) => `<p>Word ${index}</p>`);
    document.body.innerHTML = `<div style="height: 100vh; width: 100vw; overflow: auto">${words.join('')}</div>`;
  });
  await page.waitForTimeout(MS_UNTIL_QUIET);
  return scroll(page);
}

export const rows: BenchRow[] = [
  {
    name: `opens the map of the full course for the first time, ${onPhone}`,
    goal: { atMost: 200 },
    runs: 5,
    measure: measureOpening,
  },
  {
    name: `from frame to frame while the map of the full course scrolls, against a plain list, ${onPhone}`,
    goal: { ratioAtMost: 1.03 },
    runs: 5,
    measure: scrollMap,
    baseline: scrollPlainList,
  },
];
