import type { Page } from 'playwright-core';
import { type AppOptions, beDeveloper, openApp } from './app';

const toolbar = '[role=toolbar]';

/** Opens a view as developers do, by its address. */
export async function openView(viewId: string, size?: AppOptions['size'], textScale?: number): Promise<Page> {
  const page = await openApp({
    path: `/screen-cycle/${encodeURIComponent(viewId)}`,
    size,
    textScale,
    beforeLoad: beDeveloper,
  });
  await waitForView(page);
  return page;
}

/** The views are as many as the toolbar says. */
export async function getViewCount(page: Page): Promise<number> {
  return Number((await page.locator(toolbar).getByText(/ \/ /).textContent())!.split('/')[1]);
}

export async function showNextView(page: Page): Promise<void> {
  await page.locator(toolbar).getByRole('button', { name: 'Next' }).click();
  await waitForView(page);
}

/** Gives its id. */
export async function waitForView(page: Page): Promise<string> {
  await page.locator(`${toolbar}[aria-busy=false]`).waitFor();
  return decodeURIComponent(new URL(page.url()).pathname.replace('/screen-cycle/', ''));
}
