import type { Page } from 'playwright-core';
import { closeApp, expectPage, findAnswer, openAt, phone, press, waitForCode } from './app';
import { takeLesson } from './learner';

afterAll(closeApp);

const lowWindow = { width: 1093, height: 520 };
const slowLine = { delayMs: 150, bytesPerSecond: 400_000 };

async function type(page: Page, text: string): Promise<void> {
  await page.locator('input:focus').fill(text);
  await press(page, 'Continue');
}

/** Registers with a code from the mail, as on the profile page or the welcome page. */
async function register(page: Page, name: string): Promise<void> {
  const email = `${name.toLowerCase()}@example.org`;
  await expectPage(page, 'LogInPage');
  await type(page, email);
  await expectPage(page, 'GiveNamePage');
  await type(page, name);
  await expectPage(page, 'AuthCodePage');
  await page.locator('input:focus').pressSequentially(await waitForCode(email));
  await expectPage(page, 'HomePage');
}

/** Goes from the results of the first lesson to the map, with a reload of the question on the way. */
async function setGoal(page: Page): Promise<void> {
  await press(page, 'Continue');
  await press(page, "Let's go");
  await expectPage(page, 'NilaStreakGoalPage');
  await page.reload();
  await findAnswer(page, '7 day streak').click();
  await press(page, "I'm committed");
  await expectPage(page, 'HomePage');
}

/** Leaves the app from the map with one press of the browser's back button, and returns with forward. */
async function leaveAndReturn(page: Page): Promise<void> {
  await page.waitForFunction(() => history.state?.length === 1);
  await page.goBack();
  expect(page.url()).toBe('about:blank');
  await page.goForward();
  await expectPage(page, 'HomePage');
}

test('two learners spend their first day on one device', async () => {
  const page = await openAt('/', { size: phone, network: slowLine, textScale: 2 });
  await expectPage(page, 'LessonPage');
  await press(page, 'Continue');
  await page.reload();
  await expectPage(page, 'LessonPage');
  await takeLesson(page);
  await setGoal(page);
  await leaveAndReturn(page);

  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Register');
  await register(page, 'Ann');
  await page.getByRole('img', { name: 'Streak: 1 day' }).waitFor();
  await page.goBack();
  await expectPage(page, 'ProfilePage');

  // The log-in expires, and another learner registers
  await page.route('**/getUserInfo', (route) => route.fulfill({ status: 401 }));
  await press(page, 'Log out');
  await expectPage(page, 'WelcomePage');
  await page.unroute('**/getUserInfo');
  await page.setViewportSize(lowWindow);
  await press(page, 'I already have an account');
  await page.getByText('Good to see you again!').waitFor();
  await register(page, 'Ben');
  await page.getByRole('img', { name: 'Streak: 0 days' }).waitFor();
  await page.evaluate(() => {
    enterLesson!(getLesson('NORMAL_You_and_me')!);
    sendPlaceFinishedLesson!();
  });
  await setGoal(page);
  await page.getByRole('img', { name: 'Streak: 1 day' }).waitFor();
});
