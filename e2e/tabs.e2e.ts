import type { Page } from 'playwright-core';
import { closeApp, openApp, waitForFirstPage } from './app';

afterAll(closeApp);

async function openAnotherTab(tab: Page): Promise<Page> {
  const other = await tab.context().newPage();
  await other.goto(tab.url());
  await waitForFirstPage(other);
  return other;
}

const press = (tab: Page, name: string) => tab.getByRole('tab', { name }).click();

test('two tabs keep what happens in either, and a log-in counts for both', async () => {
  const first = await openApp({ path: '/page/HomePage' });
  const second = await openAnotherTab(first);
  await press(first, 'Signs');
  await press(second, 'Profile');
  await first.waitForFunction(() => {
    const saved = localStorage['app.userObjects_American_Sign_Language_latest'];
    return saved.includes('"BrowsePage"') && saved.includes('"ProfilePage"');
  });

  const authenticated = second.waitForRequest((request) => request.headers()['x-auth'] === 'token');
  await first.evaluate(() => localStorage.setItem('app.authToken', 'token'));
  await authenticated;
});

test('a page from the back/forward cache shows changes of other tabs', async () => {
  const page = await openApp({
    path: '/page/HomePage',
    // Simulates a frozen page, which gets no events from other tabs
    beforeLoad: (context) =>
      context.addInitScript(() =>
        addEventListener('storage', (event) => event.stopImmediatePropagation(), { capture: true }),
      ),
  });
  await press(await openAnotherTab(page), 'Profile');
  await page.waitForFunction(() =>
    localStorage['app.userObjects_American_Sign_Language_latest'].includes('"ProfilePage"'),
  );
  await page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));
  await page.waitForFunction(() => globalThis.gState?.statsObject?.pageVisitCounts.ProfilePage);
});
