import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const appFolder = join(__dirname, '../..');
/** What only makers open brings its own along. */
const roomsOfMakers = /^(pages\/(dev|devAccess)|playthrough)\//;

const texts = new Map(
  readdirSync(appFolder, { recursive: true, encoding: 'utf8' })
    .filter(
      (path) => /\.tsx?$/.test(path) && !/\.test\.|globals\.ts$/.test(path) && !roomsOfMakers.test(path),
    )
    .map((path) => [path.replace(/\.tsx?$/, ''), readFileSync(join(appFolder, path), 'utf8')]),
);
/** Some come with the pages that need them. */
const eagerModules = new Set(
  ['pages/root/globalEntryPoints', 'pages/groups/pageGroups'].flatMap((path) =>
    [...texts.get(path)!.matchAll(/^import '@\/(.+)';|import\('@\/(.+)'\)/gm)].map(
      ([, eager, late]) => eager ?? late!,
    ),
  ),
);

/** Calls or reads the name, but has it from nowhere else than from the global object. */
function getIfUsesGlobal(text: string, name: string): boolean {
  if (new RegExp(`globalThis\\.${name}\\b(?! = )`).test(text)) return true;
  const isOwn = new RegExp(
    `import [^;]*\\b${name}\\b|(const|let|function|class) ${name}\\b|^ +(\\w+ )*${name}\\(.*{$`,
    'm',
  );
  return new RegExp(`(?<![.\\w'"])${name}(!|\\?\\.)?\\(`).test(text) && !isOwn.test(text);
}

test('a module runs when it is first used, so those that publish a global entry point run at the start', () => {
  const missing = [...texts].flatMap(([module, text]) => {
    const names = [...text.matchAll(/^globalThis\.(\w+) = /gm)].map(([, name]) => name!);
    // Components are published for makers, who find them where they are drawn
    const isNeeded = module.startsWith('components/')
      ? names.some((name) =>
          [...texts].some(([other, text]) => other !== module && getIfUsesGlobal(text, name)),
        )
      : names.length > 0;
    return isNeeded && !eagerModules.has(module) ? [`${module}: ${names.join(', ')}`] : [];
  });
  expect(missing).toEqual([]);
});
