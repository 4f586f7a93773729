import type { Page } from 'playwright-core';
import { openApp } from '../e2e/app';
import { type BenchRow, CPU_SLOWDOWN, onPhone } from './row';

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

/** Returns the milliseconds from the request of the page until its first text is rendered. */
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

/** Returns the time and the download until the first sign plays, for a new visitor with a slow phone and network. */
async function measureFirstSign(): Promise<{ ms: number; kilobytes: number }> {
  const page = await openApp({
    cpuSlowdown: CPU_SLOWDOWN,
    network: { delayMs: 300, bytesPerSecond: 400_000 },
    beforeLoad: async (context) => {
      await context.addInitScript(() => {
        const tell = () => {
          const files = ['navigation', 'resource'].flatMap((type) => performance.getEntriesByType(type));
          const bytes = (files as PerformanceResourceTiming[]).reduce(
            (sum, file) => sum + file.transferSize,
            0,
          );
          Object.assign(globalThis, { firstSign: { ms: performance.now(), kilobytes: bytes / 1000 } });
        };
        document.addEventListener('playing', tell, { capture: true, once: true });
      });
    },
  });
  const result = await page.waitForFunction(
    () => (globalThis as { firstSign?: { ms: number; kilobytes: number } }).firstSign,
  );
  const firstSign = (await result.jsonValue())!;
  await page.context().close();
  return firstSign;
}

const firstVisit = `until the first sign plays, ${onPhone}, 400 kB/s, 300 ms of delay`;

export const rows: BenchRow[] = [
  {
    name: `a first visit ${firstVisit}`,
    runs: 3,
    goal: { atMost: 3000 },
    measure: async () => (await measureFirstSign()).ms,
  },
  {
    name: `what comes ${firstVisit}`,
    runs: 3,
    unit: 'kB',
    goal: { atMost: 550 },
    measure: async () => (await measureFirstSign()).kilobytes,
  },
  {
    name: `start of the web app to its first page, ${onPhone} (baseline: an empty page)`,
    runs: 5,
    goal: { ratioAtMost: 1.5 },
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
  },
];
