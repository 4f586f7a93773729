import { readdirSync, readFileSync } from 'node:fs';

const files = readdirSync('client/app', { recursive: true, encoding: 'utf8' }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.(test|node|generated)\.|severalDevices|^globals\.ts/.test(file),
);
const sources = new Map(
  files.map((file) => [file.replace(/\.tsx?$/, ''), readFileSync(`client/app/${file}`, 'utf8')]),
);
const declarations = readFileSync('client/app/globals.ts', 'utf8');
const names = [...declarations.matchAll(/^ {2}var (\w+)/gm)].map(([, name]) => name!);

const getMatches = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map(([, found, otherwise]) => (found ?? otherwise)!);

/** Returns the globals that a module installs: all of them, or only those installed when it is loaded. */
function getInstalled(source: string, onlyAtOnce = false): string[] {
  const start = onlyAtOnce ? '^' : '\\b';
  const single = getMatches(source, new RegExp(`${start}globalThis\\.(\\w+) (?:\\?\\?)?= `, 'gm'));
  const several = getMatches(source, new RegExp(`${start}Object\\.assign\\(globalThis, \\{([^}]*)\\}`, 'gm'));
  const byName = !onlyAtOnce && source.includes('globalThis[') ? getMatches(source, /'(\w+)'/g) : [];
  return [...single, ...byName, ...several.flatMap((text) => text.match(/\w+/g) ?? [])];
}

test('every declared global is installed by a module, or listed as set by hand', () => {
  const installed = new Set([...sources.values()].flatMap((source) => getInstalled(source)));
  const byHand = getMatches(declarations, /\n {2}\/\/ [^\n]*set [^\n]*by hand[^\n]*\n(.*?)\n\n/gs).join('\n');
  const isOwned = (name: string) => installed.has(name) || new RegExp(`\\b${name}\\b`).test(byHand);
  expect(names.filter((name) => !isOwned(name))).toEqual([]);
});

test('modules that install globals are loaded before these are used', () => {
  const isImportedToRun = (module: string) =>
    [...sources].some(([importer, source]) =>
      getMatches(source, /^(?:import|export \* from) '([^']+)';|\bimport\('([^']+)'\)/gm).some((path) => {
        // With a second import that uses an export, the bundler delays both until that export is used
        if (source.includes(`} from '${path}';`)) return false;
        const folder = importer.split('/').slice(0, -1).join('/');
        const full = path.startsWith('@/')
          ? path.slice(2)
          : new URL(path, `file:///${folder}/`).pathname.slice(1);
        return full === module;
      }),
    );
  const owners = [...sources].filter(([, source]) =>
    getInstalled(source, true).some((name) => names.includes(name)),
  );
  expect(owners.map(([module]) => module).filter((module) => !isImportedToRun(module))).toEqual([]);
});
