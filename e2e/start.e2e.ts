import { closeApp, openApp, openAt } from './app';

afterAll(closeApp);

test('the app opens without an error', async () => {
  const page = await openApp();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.message));
  await page.waitForFunction(() => document.getElementById('root')!.textContent !== '');
  expect(errors).toEqual([]);
});

test('the other pages come while somebody new sees the first sign', async () => {
  const page = await openApp();
  await page.waitForFunction(() => {
    const names = performance.getEntriesByType('resource').map(({ name }) => name);
    return ['/map-', '/account-'].every((part) => names.some((name) => name.includes(part)));
  });
  await page.getByRole('button', { name: 'Continue' }).tap();
  await page.getByText('Thank you').first().waitFor();
});

test('a browser that is too old says so, and nothing else happens', async () => {
  const page = await openApp({
    beforeLoad: (context) =>
      context.addInitScript(() => {
        Reflect.deleteProperty(window, 'structuredClone');
      }),
  });
  await page.getByText('This browser is too old for ASL Ottel').waitFor();
  await page.waitForTimeout(1000);
  expect(await page.locator('body').innerText()).toMatch(/^This browser is too old .* can run it\.$/);
});

test('an animation made with other software plays', async () => {
  const page = await openAt('/page/NilaAskWhyHerePage', {
    beforeLoad: (context) =>
      context.route(/Lottie_dogReading/, async (route) => {
        const response = await route.fetch();
        const body = (await response.text()).replace('tools/pictures', 'somebody else');
        await route.fulfill({ response, body });
      }),
  });
  const picture = page.locator('main svg[preserveAspectRatio]').first();
  const first = await picture.innerHTML();
  while ((await picture.innerHTML()) === first) await page.waitForTimeout(50);
});
