import { closeApp, openApp } from './app';

// The players see everything that a learner can do, in the real app.

const TOUR_MS = 600_000;
const MS_UNTIL_SAVED = 3000;

/** Nobody watches: pauses take a twentieth of their time, and signs an eighth. Longer ones are limits. */
function hurry(): void {
  const [speed, signSpeed, longestPauseMs] = [20, 8, 8000];
  const { setTimeout: wait } = globalThis;
  const waitLess = (run: () => void, ms = 0, ...rest: []) =>
    wait(run, ms > longestPauseMs ? ms : ms / speed, ...rest);
  globalThis.setTimeout = waitLess as typeof setTimeout;
  const speedUp = ({ target }: Event) => Object.assign(target!, { playbackRate: signSpeed });
  document.addEventListener('play', speedUp, { capture: true });
}

beforeAll(() => {
  process.env.TEST_LOG_IN = 'tester@example.org:0990';
});
afterAll(closeApp);

/** What the device knows of a learner, except that they have seen the page with the results. */
function readLearner(): string[] {
  const keys = Object.keys(localStorage).filter((key) => /userObjects|unsaved|secondaryArr|Token/i.test(key));
  const visits = /"page(VisitCounts|LastVisitDates)":{.*?}/g;
  return keys.sort().map((key) => `${key}: ${localStorage.getItem(key)!.replace(visits, '')}`);
}

test(
  'a tour through the whole app fails nowhere, and leaves no trace on the device',
  async () => {
    const page = await openApp({ beforeLoad: (context) => context.addInitScript(hurry) });
    await page.waitForFunction(() => gState.statsObject && gState.activePage);
    await page.waitForTimeout(MS_UNTIL_SAVED);
    const before = await page.evaluate(readLearner);
    const { grandTourStepResults, thrownErrors } = await page.evaluate(async () => {
      const { getSession } = await loadMakersTools();
      await grandTour!(false);
      return getSession();
    });
    expect(thrownErrors).toEqual([]);
    expect(grandTourStepResults.filter(({ status }) => status === 'done').length).toBeGreaterThan(12);
    await page.waitForTimeout(MS_UNTIL_SAVED);
    expect(await page.evaluate(readLearner)).toEqual(before);
  },
  TOUR_MS,
);
