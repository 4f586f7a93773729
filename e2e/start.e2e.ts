import { closeApp, openApp } from './app';

afterAll(closeApp);

test('the app opens without an error', async () => {
  const page = await openApp();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.waitForFunction(() => document.getElementById('root')!.textContent !== '');
  expect(errors).toEqual([]);
});
