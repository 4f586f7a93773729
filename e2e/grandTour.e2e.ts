import { isDeepStrictEqual } from 'node:util';
import { closeApp, openApp, waitForFirstPage } from './app';

// The bots use everything that a learner can use, in the real app.

const MS_UNTIL_SAVED = 3000;

/** Steps of the tour. Lessons follow the log-in and the onboarding, because both once broke the next lesson. */
const order = [
  'Normal lesson',
  'Login',
  'Static lesson',
  'Conversation lesson',
  'Rep: Quiz',
  'Rep: Flashcards',
  'Rep: Sign matching',
  'Rep: Alphabet',
  'Onboarding',
  'Normal lesson',
  'Chat lesson',
  'Browse collection',
  'Collection rep: Quiz',
  'Collection rep: Flashcards',
  'Collection rep: Sign matching',
];

/** Runs in the page. Shortens pauses and signs, and seeds the random numbers. */
function hurry(): void {
  const [speed, signSpeed, longestPauseMs] = [20, 8, 8000];
  const { setTimeout: wait } = globalThis;
  // Longer timers are time limits, which stay
  const waitLess = (run: () => void, ms = 0, ...rest: []) =>
    wait(run, ms > longestPauseMs ? ms : ms / speed, ...rest);
  globalThis.setTimeout = waitLess as typeof setTimeout;
  const speedUp = ({ target }: Event) => Object.assign(target!, { playbackRate: signSpeed });
  document.addEventListener('play', speedUp, { capture: true });
  let seed = 1;
  Math.random = () => {
    seed = (seed * 16_807) % 2_147_483_647;
    return seed / 2_147_483_647;
  };
}

beforeAll(() => {
  process.env.TEST_LOG_IN = 'tester@example.org:0990';
});
afterAll(closeApp);

/** Returns the stored progress without page visits, because the tour's own results page adds one. */
function readLearner(): object {
  const read = (ending: string) =>
    JSON.parse(localStorage[`app.userObjects_American_Sign_Language${ending}`] ?? '{}');
  // Recent changes may be stored in a second text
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

test('a tour through the whole app has no failures, and changes no stored progress', async () => {
  const page = await openApp({ beforeLoad: (context) => context.addInitScript(hurry) });
  await waitForFirstPage(page);
  await page.waitForTimeout(MS_UNTIL_SAVED);
  await page.evaluate(async (labels) => {
    const { runGrandTour } = await loadDevTools();
    const tour = runGrandTour({ slowAuto: false, testKey: 'Grand tour (test)', order: labels });
    Object.assign(globalThis, { tour });
  }, order);
  // The sandbox has stored all progress by now, and the bots have not begun
  const before = await page.evaluate(readLearner);
  const { steps, reports } = await page.evaluate(async () => {
    const { getSession } = await loadDevTools();
    await Reflect.get(globalThis, 'tour');
    const { grandTourStepResults, thrownErrors, reports: all } = getSession();
    return {
      steps: grandTourStepResults.map(({ label, status }) => `${label}: ${status}`),
      reports: [
        ...all.map(({ args, page: at }) => `${at}: ${args.join(' ')}`),
        ...thrownErrors.map(({ message }) => message),
      ],
    };
  });
  const areDone = order.map((label) => `${label}: done`);
  // Shows the reports of failed steps
  if (!isDeepStrictEqual(steps, areDone)) expect([...steps, ...reports]).toEqual(areDone);
  await page.waitForTimeout(MS_UNTIL_SAVED);
  expect(await page.evaluate(readLearner)).toEqual(before);
});
