import { readdirSync, readFileSync } from 'node:fs';

const file = 'state/core/settings.ts';
const read = (path: string) => readFileSync(`client/app/${path}`, 'utf8');
const groups = [...read(file).matchAll(/^(?:const|interface) (\w+)[^\n]* \{\n(.*?)^\}/gms)];
const getNames = (text: string) => [...text.matchAll(/^ {2}(\w+)\??:/gm)].map(([, name]) => name!);
const unread = getNames(groups.find(([, group]) => group === 'readByNobody')![2]!);
const names = groups.flatMap(([, , text]) => getNames(text!));

test('every setting is read by the app, or listed as unused', () => {
  const sources = readdirSync('client/app', { recursive: true, encoding: 'utf8' }).filter(
    (path) => /\.tsx?$/.test(path) && !/\.(test|generated)\./.test(path) && path !== file,
  );
  const words = new Set(sources.flatMap((path) => read(path).match(/\w+/g) ?? []));
  expect(names.length).toBeGreaterThan(100);
  expect(names.filter((name) => !words.has(name))).toEqual(unread);
});
