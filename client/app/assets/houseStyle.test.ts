import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { type AssetId, assets } from './assets';
import { collectionIcons } from './collectionIcons';

/** Each SVG document once, with one of its names. */
const nameByText = new Map<string, string>();
for (const id of Object.keys(assets.assets)) {
  const source: unknown = assets.get(id as AssetId);
  if (typeof source === 'string') nameByText.set(source, id);
}
for (const [name, source] of Object.entries(collectionIcons)) {
  if (typeof source === 'string') nameByText.set(source, name);
}
const pictures = [...nameByText].map(([text, name]) => ({ name, text }));
const getNames = (filter: (text: string) => boolean) =>
  pictures.filter(({ text }) => filter(text)).map(({ name }) => name);

const getAll = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found]) => found);
const getIds = (text: string) => getAll(text, / id="([^"]+)"/g);

test('an SVG picture is one whole document whose drawing begins in its corner', () => {
  const root =
    /^<svg [^>]*viewBox="0 0 [\d.]+ [\d.]+"[^>]* xmlns="http:\/\/www\.w3\.org\/2000\/svg">\n.*<\/svg>$/s;
  expect(getNames((text) => !root.test(text))).toEqual(['Cards']);
});

test('pictures define the ids that they refer to, and no others', () => {
  const references = (text: string) => [...new Set(getAll(text, /url\(#([^)]+)\)/g))].sort();
  expect(getNames((text) => String(references(text)) !== String(getIds(text).sort()))).toEqual([]);
});

test('pictures on one page do not mix up their gradients', () => {
  const ids = pictures.flatMap(({ text }) => getIds(text));
  expect(ids.filter((id, i) => ids.indexOf(id) !== i)).toEqual([]);
});

test('all gradients are among the five of the style, which end in the same yellow', () => {
  const gradients = pictures.flatMap(({ text }) =>
    getAll(text, /<linearGradient[^>]*>(.*?)<\/linearGradient>/gs),
  );
  const colors = new Set(
    gradients.map((stops) =>
      getAll(stops, /stop-color="([^"]+)"/g)
        .join(' ')
        .replace('#FC6', '#FFCC66'),
    ),
  );
  expect([...colors].sort()).toEqual([
    '#43BB96 #A1C47E #FFCC66',
    '#4BC7E6 #A5CAA6 #FFCC66',
    '#FF6B9C #FFCC66',
    '#FF7853 #FFA25D #FFCC66',
    '#FFAC11 #FFCC66',
  ]);
});

test('no small picture weighs as much as a photograph, and all together stay light', () => {
  const files = readdirSync(__dirname, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));
  const sizes = files.map((file) => statSync(file).size);
  expect(Math.max(...sizes)).toBeLessThan(400_000);
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(12_000_000);
});

test('an image file has the proportions that the table gives it', () => {
  const folder = join(__dirname, 'screenAssets/PNGs');
  const wrong = readdirSync(folder).filter((file) => {
    // Width and height are in the header of a PNG file
    const header = readFileSync(join(folder, file)).subarray(16, 24);
    const ratio = header.readUInt32BE(0) / header.readUInt32BE(4);
    return ratio !== assets.getWidthToHeightRatio(file.replace('.png', '') as AssetId);
  });
  expect(wrong).toEqual([]);
});
