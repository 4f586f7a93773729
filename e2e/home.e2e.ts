import type { Page } from 'playwright-core';
import { closeApp, expectPage, findAnswer, openApp, phone, waitForFirstPage } from './app';
import { takeLesson } from './learner';

afterAll(closeApp);

/** Opens the map of a learner who has done this many lessons. */
async function openMap(doneCount = 0): Promise<Page> {
  const page = await openApp({ path: '/page/ProfilePage' });
  page.on('pageerror', (error) => {
    throw error;
  });
  await waitForFirstPage(page);
  await page.evaluate((count) => {
    const lessons = getCourse().getLessons().slice(0, count);
    for (const lesson of lessons) secondaryStorage.addVal('DONE_LESSONS', lesson.getId());
    // Speeds up the signs, which must be watched to their end
    abParams.normalSignSpeed = 8;
  }, doneCount);
  await page.getByRole('tab', { name: 'Home' }).click();
  await findCard(page).waitFor();
  return page;
}

const findNextTile = (page: Page) => page.getByRole('button', { name: /next lesson$/ });
const findCard = (page: Page) => page.getByRole('button', { name: /^Unit \d+/ });

/** Returns the scroll position and height of the map, which is all that scrolls. */
const readMap = (page: Page) =>
  page.evaluate(() => {
    const isMap = ({ scrollHeight, clientHeight }: Element) => scrollHeight > clientHeight + 1000;
    const map = [...document.querySelectorAll('div')].findLast(isMap)!;
    return { top: map.scrollTop, height: map.scrollHeight };
  });

/** Allows for browsers that round the height of each tile. */
async function expectMapAt(page: Page, top: number): Promise<void> {
  expect(Math.abs((await readMap(page)).top - top)).toBeLessThan(1);
}

async function scroll(page: Page, distance: number): Promise<void> {
  await page.mouse.move(phone.width / 2, phone.height / 2);
  await page.mouse.wheel(0, distance);
}

/** Presses the buttons of all pages between a lesson and the map. */
async function goOnToMap(page: Page): Promise<void> {
  const button = page.getByRole('button', { name: /^(Continue|Let's go|I'm committed|Later|Not now)$/ });
  const goal = findAnswer(page, '7 day streak');
  while (!(await page.evaluate(() => gState.activePage === 'HomePage'))) {
    if (await goal.isVisible()) await goal.tap();
    await button
      .last()
      .tap({ timeout: 1000 })
      .catch(() => {});
  }
}

test('a learner takes the next lesson from the map, and finds the one after it there', async () => {
  const page = await openMap(1);
  await findNextTile(page).and(page.getByLabel('Lesson 2')).tap();
  await takeLesson(page);
  await goOnToMap(page);
  await page.getByRole('button', { name: /^Lesson 2.*done$/ }).waitFor();
  await findNextTile(page).and(page.getByLabel('Lesson 3')).waitFor();
});

test('the map keeps its position for a lesson that was left, and shows the next lesson after other pages', async () => {
  const page = await openMap(14);
  const start = await readMap(page);
  const hasScrolled = page.evaluate(
    () => new Promise((ended) => addEventListener('scrollend', ended, { capture: true, once: true })),
  );
  await scroll(page, 300);
  await hasScrolled;
  const { top } = await readMap(page);
  expect(top).toBeGreaterThan(start.top + 200);
  // Without `preventScroll`, the focus would scroll the map to the lesson first
  const lesson = page.getByRole('button', { name: /^Lesson 5/ }).first();
  await lesson.evaluate((tile) => tile.focus({ preventScroll: true }));
  await page.keyboard.press('Enter');
  await expectPage(page, 'LessonPage');
  await page.getByRole('button', { name: 'Close' }).tap();
  await expectPage(page, 'HomePage');
  await expectMapAt(page, top);
  await page.getByRole('tab', { name: 'Signs' }).tap();
  await page.getByRole('tab', { name: 'Home' }).tap();
  await expectMapAt(page, start.top);
});

test('the card names the unit in view, a button scrolls back, and nothing moves while the map renders', async () => {
  const page = await openMap(8);
  const start = await readMap(page);
  expect(await findCard(page).innerText()).toMatch(/^Unit 2\s+Introduction$/);
  while (!(await findCard(page).getByText('Unit 12').isVisible())) {
    await scroll(page, 600);
    await page.waitForTimeout(300);
  }
  await page.getByText('Weather', { exact: true }).last().waitFor();
  // Browsers round the height of each tile
  expect(Math.abs((await readMap(page)).height - start.height)).toBeLessThan(4);
  await page.getByRole('button', { name: 'Go to the next lesson' }).tap();
  await findCard(page).getByText('Unit 2').waitFor();
  await expectMapAt(page, start.top);
  await page.getByRole('button', { name: 'Go to the next lesson' }).waitFor({ state: 'hidden' });
});

test('progress from elsewhere moves the map on', async () => {
  const page = await openMap();
  await findNextTile(page).and(page.getByLabel('Lesson 1')).waitFor();
  await page.evaluate(() => {
    for (const lesson of getCourse().getLessons().slice(0, 9)) {
      secondaryStorage.addVal('DONE_LESSONS', lesson.getId());
    }
    notify('Update HomePage');
  });
  await findCard(page).getByText('Unit 2').waitFor();
  await findNextTile(page).and(page.getByLabel('Lesson 3')).waitFor();
});
