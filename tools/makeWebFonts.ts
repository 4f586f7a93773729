// npm run make:fonts: makes the web app's fonts, reduced to the characters of western languages and those that the app uses.
// Browsers take other characters from their own fonts.
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const folder = 'client/app/platform/drawing/webFonts';

const getRange = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, i) => first + i));
const letters = `${getRange(0x20, 0x7e)}${getRange(0xa0, 0x17f)}–—‘’‚“”„•…‹›€™←↑→↓−≤≥✓`;

const sources = {
  Light: ['outfit/300Light/Outfit_300Light', letters],
  Regular: ['outfit/400Regular/Outfit_400Regular', letters],
  Medium: ['outfit/500Medium/Outfit_500Medium', letters],
  SemiBold: ['outfit/600SemiBold/Outfit_600SemiBold', letters],
  Bold: ['outfit/700Bold/Outfit_700Bold', letters],
  // Only for the number of days of a streak
  Manjari: ['manjari/700Bold/Manjari_700Bold', '0123456789'],
} as const;

for (const family of ['outfit', 'manjari'])
  copyFileSync(`node_modules/@expo-google-fonts/${family}/LICENSE_FONT`, `${folder}/${family}-license.txt`);
for (const [name, [source, text]] of Object.entries(sources)) {
  const font = readFileSync(`node_modules/@expo-google-fonts/${source}.ttf`);
  const small = await subsetFont(font, text, { targetFormat: 'woff2' });
  writeFileSync(`${folder}/${name}.woff2`, small);
  console.log(`${name}: ${small.length} bytes`);
}
