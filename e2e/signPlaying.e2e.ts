import type { Page } from 'playwright-core';
import { closeApp, expectSoon, openApp } from './app';

afterAll(closeApp);

const firstLesson = '/lesson/STATICS_Onboarding_lesson_2';
const box = { x: 200, y: 250 };

/** Returns whether the only video on screen is playing. */
const isRunning = (page: Page) =>
  page.evaluate(async () => {
    const video = document.querySelector('video');
    const before = video?.currentTime;
    await new Promise((resolve) => setTimeout(resolve, 150));
    return video !== null && video.currentTime !== before;
  });
const waitUntilRunning = (page: Page) =>
  page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);

test('a sign starts by itself, repeats itself, and a press stops it and lets it go on', async () => {
  const page = await openApp({ path: firstLesson });
  await waitUntilRunning(page);
  await page.evaluate(() => {
    const video = document.querySelector('video')!;
    video.currentTime = video.duration - 0.1;
  });
  await page.waitForFunction(() => document.querySelector('video')!.currentTime < 1);
  await expectSoon(() => isRunning(page), true);
  await page.touchscreen.tap(box.x, box.y);
  await expectSoon(() => isRunning(page), false);
  await page.touchscreen.tap(box.x, box.y);
  await expectSoon(() => isRunning(page), true);
});

test('without a connection the sign stands still, and starts when the connection is back', async () => {
  let isOnline = false;
  const page = await openApp({
    path: firstLesson,
    beforeLoad: async (context) => {
      await context.route('**/*.mp4', (route) => (isOnline ? route.continue() : route.abort()));
    },
  });
  const still = page.locator('img[src*="jpg-images"]').first();
  await still.waitFor();
  expect(await still.evaluate((image: HTMLImageElement) => image.decode().then(() => image.width > 0))).toBe(
    true,
  );
  expect(await isRunning(page)).toBe(false);
  isOnline = true;
  await waitUntilRunning(page);
});

test('signs that take long to load leave connections for everything else', async () => {
  let [openRequests, mostOpen, all] = [0, 0, 0];
  const page = await openApp({
    path: '/lesson/NORMAL_What_to_wear',
    beforeLoad: (context) =>
      context.route('**/bucket/**', async (route) => {
        all++;
        mostOpen = Math.max(mostOpen, ++openRequests);
        await new Promise((resolve) => setTimeout(resolve, 500));
        openRequests--;
        await route.abort();
      }),
  });
  while (all < 10) await page.waitForTimeout(100);
  expect(mostOpen).toBeLessThan(6);
});

test('the next sign has been loaded before it is shown', async () => {
  const loaded: string[] = [];
  const page = await openApp({
    path: firstLesson,
    beforeLoad: async (context) => {
      context.on('requestfinished', (request) => loaded.push(decodeURIComponent(request.url())));
    },
  });
  await waitUntilRunning(page);
  const next = await page.evaluate(() => `${getLU('Thank you')!.getVideoIds()[0]}.mp4`);
  await expectSoon(async () => loaded.some((url) => url.endsWith(next)), true);
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Continue' }).tap();
  await page.waitForFunction(() => gState.activeInstruction?.id === 'Thank you');
  await expectSoon(() => isRunning(page), true);
});
