// Draws every picture of the app into client/app/assets: npm run make:pictures [part of an id].
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { type Entry, entries } from './entries';
import { writeAssetTable } from './writeAssetTable';

const folder = resolve('client/app/assets');

async function make(entry: Entry): Promise<void> {
  const { id, w, h } = entry;
  const svg = placeholder(w, h);
  if (entry.kind === 'svg') write(`iconSvgSources/${id}.generated.ts`, `export default \`${svg}\`;\n`);
  if (entry.kind === 'png')
    write(`screenAssets/PNGs/${id}.png`, (await raster(svg, w, h)).toBuffer('image/png'));
  if (entry.kind === 'webp')
    write(`screenAssets/WEBPs/${id}.webp`, (await raster(svg, w, h)).toBuffer('image/webp', 90));
  if (entry.kind === 'gif')
    write(`screenAssets/GIFs/${id}.gif`, (await raster(svg, w, h)).toBuffer('image/gif'));
  if (entry.kind === 'lottie')
    write(
      `screenAssets/Lotties/${id}.json`,
      JSON.stringify({ v: '5.5.0', fr: 30, ip: 0, op: 60, w, h, layers: [] }),
    );
  if (entry.kind === 'mp4') write(`screenAssets/MP4s/${id.replace('Video_', '')}.mp4`, Buffer.alloc(0));
}

function placeholder(w: number, h: number): string {
  return `<svg width="${w}" height="${h}" viewBox="0 0 ${w} ${h}" fill="none" xmlns="http://www.w3.org/2000/svg"><rect width="${w}" height="${h}" rx="${Math.min(w, h) / 5}" fill="#FFCC66"/></svg>`;
}

async function raster(svg: string, w: number, h: number) {
  const canvas = createCanvas(w, h);
  canvas.getContext('2d').drawImage(await loadImage(Buffer.from(svg)), 0, 0, w, h);
  return canvas;
}

function write(path: string, data: string | Uint8Array): void {
  const file = resolve(folder, path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
}

writeAssetTable(folder);
await Promise.all(entries.map(make));
write(
  'moduleIcons/uncompressed/_placeholder.webp',
  (await raster(placeholder(100, 100), 100, 100)).toBuffer('image/webp', 90),
);
