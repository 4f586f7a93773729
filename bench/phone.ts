import { type BuildOptions, build, type Loader } from 'esbuild';
import { openApp } from '../e2e/app';
import mediaLoaders from '../tools/mediaLoaders.json';
import { CPU_SLOWDOWN } from './row';

/** Bundles a part of the app for a browser, with the browser's store and without React Native. */
export async function buildScript(source: Pick<BuildOptions, 'entryPoints' | 'stdin'>): Promise<string> {
  const { outputFiles } = await build({
    ...source,
    bundle: true,
    write: false,
    tsconfig: 'tsconfig.json',
    resolveExtensions: ['.web.ts', '.node.ts', '.ts', '.tsx', '.js', '.json'],
    loader: mediaLoaders as Record<string, Loader>,
    // Puts the course into the script
    alias: { '@/platform/storage/jsonFile': './client/app/platform/storage/jsonFile.node.ts' },
    define: { __DEV__: 'false', 'process.env': '{}' },
  });
  return outputFiles[0]!.text;
}

/** Calls a global function of the script in a browser as slow as a phone's, and returns its result. */
export async function measureOnPhone(script: string, functionName: string): Promise<number> {
  const emptyPage = { contentType: 'text/html', body: '<!doctype html>' };
  const page = await openApp({
    path: '/empty',
    cpuSlowdown: CPU_SLOWDOWN,
    beforeLoad: (context) => context.route('**/empty', (route) => route.fulfill(emptyPage)),
  });
  await page.addScriptTag({ content: script });
  const result = await page.evaluate<number>(`${functionName}()`);
  await page.context().close();
  return result;
}
