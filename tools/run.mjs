// Runs a TypeScript file in Node: node tools/run.mjs FILE [ARGUMENTS].
// Bundles it first, so that the import alias and the `.node.ts` doors to the device work outside the app too.
import { rmSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'esbuild';

const root = resolve(dirname(fileURLToPath(import.meta.url)), '..');
const [file, ...args] = process.argv.slice(2);
if (!file) throw new Error('Name the file to run: node tools/run.mjs FILE');

const outfile = join(
  root,
  'node_modules/.cache/run',
  `${file.replace(/[^a-zA-Z0-9]+/g, '-')}-${process.pid}.mjs`,
);
await mkdir(dirname(outfile), { recursive: true });
await build({
  entryPoints: [resolve(file)],
  outfile,
  bundle: true,
  platform: 'node',
  format: 'esm',
  packages: 'external',
  target: 'node20',
  sourcemap: 'inline',
  tsconfig: join(root, 'tsconfig.json'),
  resolveExtensions: ['.node.ts', '.node.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
  loader: { '.webp': 'empty', '.png': 'empty', '.gif': 'empty', '.mp4': 'empty', '.ttf': 'empty' },
  define: { __DEV__: 'false' },
  banner: {
    js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);",
  },
});
process.on('exit', () => rmSync(outfile, { force: true }));
process.argv = [process.argv[0], resolve(file), ...args];
process.setSourceMapsEnabled?.(true);
await import(pathToFileURL(outfile).href);
