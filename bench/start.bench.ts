import type { Page } from 'playwright-core';
import { closeApp, openApp } from '../e2e/app';
import type { BenchRow } from './row';

/** A phone's processor is about four times slower than this one. */
const CPU_SLOWDOWN = 4;

let emptyPage: string | undefined;

async function buildEmptyPage(): Promise<string> {
  const { build } = await import('esbuild');
  const { outputFiles } = await build({
    entryPoints: ['bench/emptyPage.tsx'],
    bundle: true,
    write: false,
    minify: true,
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web' },
    define: { 'process.env.NODE_ENV': '"production"' },
  });
  return outputFiles[0]!.text;
}

/** Milliseconds from the request of the page until its first text can be read. */
async function readStartTime(page: Page): Promise<number> {
  const hasText = () =>
    document.getElementById('root')!.textContent.trim().length > 0 &&
    !document.querySelector('[data-testid="splash"]') &&
    performance.now();
  const ms = await page.waitForFunction(hasText, undefined, { polling: 'raf' });
  const value = Number(await ms.jsonValue());
  await page.context().close();
  return value;
}

export const rows: BenchRow[] = [
  {
    name: 'start of the web app to its first page, processor slowed four times (baseline: an empty page)',
    runs: 5,
    measure: async () => readStartTime(await openApp({ cpuSlowdown: CPU_SLOWDOWN })),
    baseline: async () => {
      emptyPage ??= await buildEmptyPage();
      const page = await openApp({
        cpuSlowdown: CPU_SLOWDOWN,
        path: '/empty',
        beforeLoad: async (context) => {
          const type = { contentType: 'text/html' };
          await context.route('**/empty', (route) =>
            route.fulfill({ ...type, body: '<div id="root"></div><script src="/empty-page"></script>' }),
          );
          await context.route('**/empty-page', (route) =>
            route.fulfill({ contentType: 'text/javascript', body: emptyPage }),
          );
        },
      });
      return readStartTime(page);
    },
    after: closeApp,
  },
];
