import { build } from 'esbuild';
import { type Browser, chromium } from 'playwright-core';
import type { BenchRow } from './row';

const PAGE = 'http://bench.example/';

let browser: Browser | undefined;
let script: Promise<string> | undefined;

async function buildScript(): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: ['bench/progressOfExpert.ts'],
    bundle: true,
    write: false,
    tsconfig: 'tsconfig.json',
    // The browser's own store, but a build that needs no React Native
    resolveExtensions: ['.web.ts', '.node.ts', '.ts', '.tsx', '.js', '.json'],
    loader: {
      '.webp': 'empty',
      '.png': 'empty',
      '.jpg': 'empty',
      '.gif': 'empty',
      '.mp4': 'empty',
      '.ttf': 'empty',
    },
    define: { __DEV__: 'false', 'process.env': '{}' },
  });
  return outputFiles[0]!.text;
}

/** A phone has a processor a quarter as fast as this machine's. */
async function measureOnPhone(measurement: string): Promise<number> {
  script ??= buildScript();
  browser ??= await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  await page.route(PAGE, (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }));
  await page.goto(PAGE);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addScriptTag({ content: await script });
  const ms = await page.evaluate<number>(`${measurement}()`);
  await page.close();
  return ms;
}

const learner = 'of 3,000 signs and 300 lessons, processor 4 times slower';

export const rows: BenchRow[] = [
  { name: `restoring the progress ${learner}`, measure: () => measureOnPhone('measureRestore') },
  {
    name: `longest hold of the screen while saving the progress ${learner}`,
    measure: () => measureOnPhone('measureSave'),
  },
  {
    name: `storing one answer beside the progress ${learner}`,
    measure: () => measureOnPhone('measureAnswer'),
    after: () => browser?.close(),
  },
];
