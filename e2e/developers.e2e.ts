import type { BrowserContext, Page } from 'playwright-core';
import { beDeveloper, closeApp, expectSoon, openAt, waitForShield } from './app';

afterAll(closeApp);

/** Names of the scripts that the browser has fetched. */
let scripts: string[];
beforeEach(() => {
  scripts = [];
});

async function noteScripts(context: BrowserContext): Promise<void> {
  context.on('request', (request) => {
    const name = request.url().match(/([\w-]+)-\w+\.js$/)?.[1];
    if (name) scripts.push(name);
  });
}

const openPanel = (page: Page) => page.getByText(/^DEV \(/).tap();

test('learners neither see nor fetch anything of the developers', async () => {
  const page = await openAt('/page/HomePage', { beforeLoad: noteScripts });
  const code = await page.evaluate(async () => {
    const sources = [...document.scripts].map(({ src }) => src).filter(Boolean);
    return (await Promise.all(sources.map(async (source) => (await fetch(source)).text()))).join();
  });
  expect(code).not.toContain('Dev-panel available');

  await page.getByRole('tab', { name: 'Signs' }).click();
  await page.getByRole('textbox').fill('DataPage');
  // Enough time for a command to run
  await page.waitForTimeout(1500);
  expect(await page.evaluate(() => gState.activePage)).toBe('BrowsePage');
  await page.evaluate(() => globalThis.goPage!('DataPage'));
  await page.getByRole('button', { name: 'Log in' }).waitFor();
  expect(await page.getByText(/^DEV \(/).count()).toBe(0);
  expect(scripts).not.toContain('devTools');
});

test('developers get from any screen to the state, the log and a lesson with two presses', async () => {
  const page = await openAt('/page/ProfilePage', {
    beforeLoad: async (context) => {
      await beDeveloper(context);
      await noteScripts(context);
    },
  });
  await openPanel(page);
  await page.getByRole('button', { name: 'DataPage', exact: true }).tap();
  await page.getByRole('button', { name: 'gState', exact: true }).tap();
  await page.getByPlaceholder('Search keys...').fill('activePage');
  await page.getByText('DataPage', { exact: true }).waitFor();
  expect(scripts).toContain('devTools');

  await openPanel(page);
  await page.getByRole('button', { name: 'LogPage', exact: true }).tap();
  await page.getByText(/^Copy \d+ filtered events$/).waitFor();

  await page.evaluate(() => {
    settings.skipAuthRequests = true;
  });
  await openPanel(page);
  await page.getByRole('button', { name: 'Random normal-lesson' }).tap();
  await page.waitForFunction(
    () => gState.activePage === 'LessonPage' && gState.activeLesson?.isNormalLesson(),
  );
});

test('every panel of the page for trying things out opens', async () => {
  const page = await openAt('/page/DevPage', { beforeLoad: beDeveloper });
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  const panels: string[] = [];
  const button = page.getByRole('button', { name: / \(click to change\)$/ });
  const getName = () => button.innerText();
  for (let name = await getName(); !panels.includes(name); name = await getName()) {
    panels.push(name);
    await button.tap();
  }
  expect([panels.length, errors]).toEqual([10, []]);
});

test('a preview from the inspector shows the task over the page, and goes with a press beside it', async () => {
  const page = await openAt('/page/HomePage', { beforeLoad: beDeveloper });
  await page.evaluate(() => {
    settings.skipAuthRequests = true;
    globalThis.enterLesson!(getCourse().getLessons()[3]!);
  });
  await openPanel(page);
  await page.getByRole('button', { name: 'DataPage', exact: true }).tap();
  await page.getByRole('button', { name: 'gState', exact: true }).tap();
  await page.getByPlaceholder('Search keys...').fill('activeTask');
  await page.getByRole('button', { name: /SEE_/ }).first().tap();
  const preview = page.getByRole('dialog');
  await preview.getByText('Choose the correct translation').waitFor();
  await waitForShield(page);
  await page.mouse.click(200, 10);
  await preview.waitFor({ state: 'detached' });
});

test('a sign is played in several ways, and says where it comes from', async () => {
  const page = await openAt('/page/HomePage', { beforeLoad: beDeveloper });
  await page.evaluate(() => globalThis.goPage!('VideoTestPage'));
  await page.getByText(/^Playing: true/).waitFor();
  await page.getByText('URI test', { exact: true }).tap();
  // The sign box has just released this video
  await page.getByText('S3 URL', { exact: true }).tap();
  await page.getByText('S3 URL → playing').waitFor();
});

test('words are dragged into a sentence, and a wrong one is put right', async () => {
  const page = await openAt('/page/HomePage', { beforeLoad: beDeveloper });
  await page.evaluate(() => globalThis.goPage!('AnimationTestPage'));
  const getCentre = async (text: string) => {
    const { x, y, width, height } = (await page.getByText(text, { exact: true }).boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };
  const tap = async (text: string) => {
    const { x, y } = await getCentre(text);
    await page.touchscreen.tap(x, y);
  };
  await page.getByText('SIGN', { exact: true }).waitFor();
  await waitForShield(page);
  await tap('SIGN');
  await page.waitForTimeout(100);
  const sign = await getCentre('SIGN');
  const name = await getCentre('NAME');
  await page.mouse.move(name.x, name.y);
  await page.mouse.down();
  // The sentence opens a hole only for a word that is held for a moment
  await page.waitForTimeout(200);
  await page.mouse.move(sign.x - 40, sign.y, { steps: 10 });
  // Two moves, because a hole closes before the next one opens
  await page.mouse.move(sign.x - 43, sign.y, { steps: 3 });
  await page.mouse.up();
  expect((await getCentre('NAME')).x).toBeLessThan((await getCentre('SIGN')).x);

  await page.getByText('Check Answer').tap();
  await page.getByText("Let's fix this up a bit!").waitFor();
  await expectSoon(async () => {
    const [my, corrected, moved] = await Promise.all(['MY', 'SIGN', 'NAME'].map(getCentre));
    const areInLine = [my, corrected, moved].every((word) => Math.round(word!.y) === Math.round(sign.y));
    return areInLine && my!.x < corrected!.x && corrected!.x < moved!.x;
  }, true);
});
