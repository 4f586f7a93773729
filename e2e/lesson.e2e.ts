import type { Page } from 'playwright-core';
import { closeApp, expectPage, openApp } from './app';
import { getWrongAnswer, takeLesson } from './learner';

afterAll(closeApp);

const errors: string[] = [];

async function openLesson(id: string): Promise<Page> {
  const page = await openApp({ path: `/lesson/${id}` });
  page.on('pageerror', (error) => errors.push(error.message));
  await page.waitForFunction(() => Boolean(globalThis.gState?.activeLesson));
  // Speeds up the signs, which must be watched to their end
  await page.evaluate(() => {
    abParams.normalSignSpeed = 8;
  });
  return page;
}

test.each([
  [
    'the first lesson, with every answer wrong at first',
    'STATICS_Onboarding_lesson_2',
    { makesMistakes: true },
  ],
  ['a lesson with new signs, and presses twice', 'NORMAL_Whats_your_name', { isImpatient: true }],
  ['a dialogue', 'CONVO_1', {}],
  ['a chat', 'CHAT_Feedback_Share_Rate', {}],
])('a learner takes %s', async (_, lessonId, learner) => {
  const page = await openLesson(lessonId);
  await takeLesson(page, learner);
  expect(await page.evaluate(() => gState.activePage)).toBe('FinishedLessonPage');
  expect(errors).toEqual([]);
});

test('a wrong answer shows the right one at once', async () => {
  const page = await openLesson('NORMAL_You_and_me');
  await page.waitForFunction(() => (document.querySelector('video')?.readyState ?? 0) >= 2);
  await page.getByRole('button', { name: await getWrongAnswer(page), exact: true }).tap();
  await page.getByRole('button', { name: 'Check answer' }).tap();
  await page.getByText('Incorrect answer').waitFor();
  expect(await page.getByText('Correct answer:').locator('..').textContent()).toBe('Correct answer: Me');
  await page.getByRole('button', { name: 'Next question' }).waitFor();
});

test('an unfinished lesson continues where it was left', async () => {
  const page = await openLesson('NORMAL_You_and_me');
  const getStep = () => page.evaluate(() => gState.activeFlowState?.getCurrentIndex());
  await page.getByRole('button', { name: 'Me', exact: true }).tap();
  await page.getByRole('button', { name: 'Check answer' }).tap();
  await page.getByRole('button', { name: 'Next question' }).tap();
  expect(await getStep()).toBe(1);

  await page.getByRole('button', { name: 'Close' }).tap();
  await expectPage(page, 'HomePage');
  await page.evaluate(() => enterLesson!(getLesson('NORMAL_You_and_me')!));
  await page.getByRole('button', { name: 'Continue' }).waitFor();
  expect(await getStep()).toBe(1);

  await page.reload();
  await page.waitForFunction(() => Boolean(globalThis.gState?.activeLesson));
  expect(await getStep()).toBe(1);
});
