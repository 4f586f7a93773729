import { closeApp, openApp } from './app';

// The players see everything that a learner can do, in the real app.

const TOUR_MS = 900_000;
const MS_UNTIL_SAVED = 3000;
/** Nobody watches. */
const quick = {
  stepMs: 20,
  settleMs: 30,
  backoffStepMs: 30,
  backoffMaxMs: 300,
  grandTourStepGapMs: 20,
  patienceMs: 20_000,
  characterMs: 20,
  formMs: 50,
  flashcardAnswerMs: 50,
  flashcardRatingMs: 100,
};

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
    const page = await openApp();
    await page.waitForFunction(() => gState.statsObject && gState.activePage);
    await page.waitForTimeout(MS_UNTIL_SAVED);
    const before = await page.evaluate(readLearner);
    const { grandTourStepResults, thrownErrors } = await page.evaluate(async (quickParams) => {
      const { autoplayParams, getSession } = await loadMakersTools();
      Object.assign(autoplayParams, quickParams);
      await grandTour!(false);
      return getSession();
    }, quick);
    expect(thrownErrors).toEqual([]);
    expect(grandTourStepResults.filter(({ status }) => status === 'done').length).toBeGreaterThan(12);
    await page.waitForTimeout(MS_UNTIL_SAVED);
    expect(await page.evaluate(readLearner)).toEqual(before);
  },
  TOUR_MS,
);
