import { closeApp, openApp } from './app';

// The bots see everything that a learner can do, in the real app.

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
function readLearner(): object {
  const read = (ending: string) =>
    JSON.parse(localStorage[`app.userObjects_American_Sign_Language${ending}`] ?? '{}');
  // What has changed since may lie in a second text
  const [all, latest] = [read(''), read('_latest')];
  const join = (field: string) =>
    Object.fromEntries(
      [all[field] ?? [], latest[field] ?? []]
        .flat()
        .map((record) => [record.luId ?? record.lessonId, record]),
    );
  const notCompared = { pageVisitCounts: null, pageLastVisitDates: null };
  return {
    others: Object.entries<string>(localStorage).filter(([key]) => /secondaryArr|Token/i.test(key)),
    signs: join('languageUnitHistoryObjects'),
    lessons: join('lessonHistoryObjects'),
    stats: { ...all.statsObject, ...latest.statsObject, ...notCompared },
  };
}

test(
  'a tour through the whole app fails nowhere, and leaves no trace on the device',
  async () => {
    const page = await openApp({ beforeLoad: (context) => context.addInitScript(hurry) });
    await page.waitForFunction(() => gState.statsObject && gState.activePage);
    await page.waitForTimeout(MS_UNTIL_SAVED);
    await page.evaluate(async () => {
      await loadDevTools();
      Object.assign(globalThis, { tour: grandTour!(false) });
    });
    // Before the bots do anything, the progress is written as a whole
    const before = await page.evaluate(readLearner);
    const { grandTourStepResults, thrownErrors } = await page.evaluate(async () => {
      const { getSession } = await loadDevTools();
      await Reflect.get(globalThis, 'tour');
      return getSession();
    });
    expect(thrownErrors).toEqual([]);
    expect(grandTourStepResults.filter(({ status }) => status === 'done').length).toBeGreaterThan(12);
    await page.waitForTimeout(MS_UNTIL_SAVED);
    expect(await page.evaluate(readLearner)).toEqual(before);
  },
  TOUR_MS,
);
