// npm run make:screens [START OF THE VIEWS' IDS]: every view of the app on a phone, a tablet and a desk, side by side in
// dist/screens, to see at one glance what a change of the looks has done.
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Page, Request } from 'playwright-core';
import { closeApp, desktop, phone, tablet } from '../../e2e/app';
import { getViewCount, openView, showNextView, waitForView } from '../../e2e/screenCycle';

interface Shot {
  viewId: string;
  picture: Buffer;
}

interface Screen {
  width: number;
  height: number;
  columns: number;
  rows: number;
}

const screens: Record<string, Screen> = {
  phone: { ...phone, columns: 7, rows: 2 },
  tablet: { ...tablet, columns: 5, rows: 3 },
  desk: { ...desktop, columns: 4, rows: 4 },
};

const folder = 'dist/screens';
const sheetWidth = 1500;
const gap = 8;
const lineHeight = 16;
/** Until then, what moves in has come to rest. */
const restMs = 700;
/** Signs that nobody has seen yet are drawn first. */
const longestLoadMs = 5000;
const [start = ''] = process.argv.slice(2);

async function takeShots(page: Page): Promise<Shot[]> {
  // The cycle's own buttons would hide a part of each view
  await page.addStyleTag({ content: '[role=toolbar] { opacity: 0 }' });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const requests = new Set<Request>();
  page.on('request', (request) => requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
  const shots: Shot[] = [];
  for (let left = await getViewCount(page); left > 0; left--) {
    const viewId = await waitForView(page);
    if (viewId.startsWith(start)) {
      const endMs = Date.now() + longestLoadMs;
      do await page.waitForTimeout(restMs);
      while (requests.size > 0 && Date.now() < endMs);
      shots.push({ viewId, picture: await page.screenshot() });
    }
    await showNextView(page);
  }
  return shots;
}

async function drawSheet(shots: Shot[], { width, height, columns }: Screen): Promise<Buffer> {
  const cellWidth = Math.floor(sheetWidth / columns);
  const pictureWidth = cellWidth - gap;
  const pictureHeight = Math.round((pictureWidth * height) / width);
  const cellHeight = pictureHeight + lineHeight + gap;
  const canvas = createCanvas(sheetWidth, Math.ceil(shots.length / columns) * cellHeight);
  const context = canvas.getContext('2d');
  context.fillStyle = '#9AA5AD';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.fillStyle = '#000000';
  context.font = '11px sans-serif';
  context.imageSmoothingQuality = 'high';
  for (const [index, { viewId, picture }] of shots.entries()) {
    const x = (index % columns) * cellWidth;
    const y = Math.floor(index / columns) * cellHeight;
    context.fillText(viewId, x, y + lineHeight - 4, pictureWidth);
    context.drawImage(await loadImage(picture), x, y + lineHeight, pictureWidth, pictureHeight);
  }
  return canvas.toBuffer('image/png');
}

async function makeSheets(name: string, screen: Screen, page: Page): Promise<void> {
  const shots = await takeShots(page);
  const perSheet = screen.columns * screen.rows;
  for (let first = 0; first < shots.length; first += perSheet) {
    const file = `${folder}/${name}${1 + first / perSheet}.png`;
    writeFileSync(file, await drawSheet(shots.slice(first, first + perSheet), screen));
  }
  console.log(`${name}: ${shots.length} views`);
}

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
try {
  const sheets: Promise<void>[] = [];
  for (const [name, screen] of Object.entries(screens)) {
    sheets.push(makeSheets(name, screen, await openView('', screen)));
  }
  await Promise.all(sheets);
  console.log(`The sheets are in ${folder}`);
} finally {
  await closeApp();
}
