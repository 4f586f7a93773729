import { type Canvas, type Image, loadImage, type SKRSContext2D } from '@napi-rs/canvas';
import { phone } from '../../e2e/app';
import { frame, highBox } from '../../signer/body/frame';
import { findSign } from '../../signer/findSigning';
import { createSheet } from '../../signer/sheets/createSheet';
import { drawHighBox, drawMoments } from '../../signer/sheets/drawMoments';
import type { StepSeen } from './seeLesson';

/** A step of a lesson with its pictures. */
interface Cell {
  name: string;
  width: number;
  height: number;
  screens: Image[];
  moments: Canvas[];
}

const sheetWidth = 1170;
const rowsPerSheet = 2;
const gap = 6;
const titleHeight = 16;
const screen = { width: 188, height: Math.round((188 * phone.height) / phone.width) };
/** Size of a frame of a clip. Two are as wide as a screen. */
const moment = {
  width: screen.width / 2,
  height: Math.round((screen.width * frame.height) / highBox.width / 2),
};
/** Number of frames per clip: for a single clip on the screen, and for one of several. */
const momentCounts = { alone: 4, together: 2 };

/** Returns sheets with all steps: the screen before and after the answer, and frames of its clips. */
export async function drawLessonSheets(title: string, steps: StepSeen[]): Promise<Buffer[]> {
  const cells = await Promise.all(steps.map(makeCell));
  const rows: Cell[][] = [];
  let left = 0;
  for (const cell of cells) {
    if (left < cell.width) {
      rows.push([]);
      left = sheetWidth;
    }
    rows.at(-1)!.push(cell);
    left -= cell.width + gap;
  }
  const sheets: Buffer[] = [];
  for (let first = 0; first < rows.length; first += rowsPerSheet) {
    sheets.push(drawSheet(title, rows.slice(first, first + rowsPerSheet)));
  }
  return sheets;
}

async function makeCell({ before, after, videoIds }: StepSeen, index: number): Promise<Cell> {
  const screens = await Promise.all(
    [before, after].flatMap((picture) => (picture ? loadImage(picture) : [])),
  );
  const count = videoIds.length > 1 ? momentCounts.together : momentCounts.alone;
  const moments: Canvas[] = [];
  for (const videoId of videoIds) {
    const turn = findSign(videoId);
    if (turn) moments.push(...(await drawMoments(turn, count)));
  }
  // The frames are below two screens, but beside a single one
  const isBelow = screens.length > 1;
  const momentsHeight = Math.ceil(moments.length / (isBelow ? 4 : 2)) * moment.height;
  return {
    name: `${index + 1}`,
    screens,
    moments,
    width: (isBelow || moments.length > 0 ? 2 : 1) * screen.width,
    height: isBelow ? screen.height + momentsHeight : Math.max(screen.height, momentsHeight),
  };
}

function drawSheet(title: string, rows: Cell[][]): Buffer {
  const heights = rows.map((cells) => Math.max(...cells.map(({ height }) => height)) + gap);
  const height = heights.reduce((sum, row) => sum + row, titleHeight);
  const sheet = createSheet(sheetWidth, height, '#9AA5AD', 12);
  sheet.fillText(title, 4, titleHeight - 4);
  let y = titleHeight;
  for (const [i, cells] of rows.entries()) {
    let x = 0;
    for (const cell of cells) {
      drawCell(sheet, cell, x, y);
      x += cell.width + gap;
    }
    y += heights[i]!;
  }
  return sheet.canvas.toBuffer('image/png');
}

function drawCell(sheet: SKRSContext2D, { name, screens, moments }: Cell, x: number, y: number): void {
  for (const [i, picture] of screens.entries()) {
    sheet.drawImage(picture, x + i * screen.width, y, screen.width, screen.height);
  }
  sheet.fillText(name, x + 4, y + screen.height - 4);
  const isBelow = screens.length > 1;
  const [left, top, perRow] = isBelow ? [x, y + screen.height, 4] : [x + screen.width, y, 2];
  for (const [i, picture] of moments.entries()) {
    const [column, row] = [i % perRow, Math.floor(i / perRow)];
    drawHighBox(sheet, picture, left + column * moment.width, top + row * moment.height, moment.width);
  }
}
