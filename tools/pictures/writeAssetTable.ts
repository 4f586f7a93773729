import { writeFileSync } from 'node:fs';
import { type Entry, entries } from './entries';

/** Code that loads a picture. Animations are large and are loaded when they are shown, except the loading animation. */
const loaders: Record<Entry['kind'], (id: string) => string> = {
  svg: (id) => `(): SvgSource => require('./iconSvgSources/${id}.generated').default`,
  png: (id) => `(): ImageHandle => require('./screenAssets/PNGs/${id}.png')`,
  webp: (id) => `(): ImageHandle => require('./screenAssets/WEBPs/${id}.webp')`,
  gif: (id) => `(): ImageHandle => require('./screenAssets/GIFs/${id}.gif')`,
  mp4: (id) => `(): VideoHandle => require('./screenAssets/MP4s/${id.replace(/^Video_/, '')}.mp4')`,
  lottie: (id) =>
    id === 'Lottie_loadingAnimation'
      ? `(): LottieDocument => require('./screenAssets/Lotties/${id}.json')`
      : `() => import('./screenAssets/Lotties/${id}.json') as unknown as LateAnimation`,
};

/** Writes the table of `assets.ts`. The bundler only finds files that a `require` names literally. */
export function writeAssetTable(folder: string): void {
  const lines = entries.map(
    ({ id, kind, w, h }) => `  ${id}: { w: ${w}, h: ${h}, s: ${loaders[kind](id)} },`,
  );
  writeFileSync(
    `${folder}/screenAssets.generated.ts`,
    `// Written by \`npm run make:pictures\` from tools/pictures/catalogue.ts.
import type { LottieDocument } from '@/platform/drawing/AnimationPlayer';
import type { ImageHandle, LateAnimation, SvgSource, VideoHandle } from './assetEntry';

export const screenAssets = {
${lines.join('\n')}
};
`,
  );
}
