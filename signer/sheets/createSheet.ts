import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';

/** Returns the canvas context of an empty sheet for pictures side by side, with a font for captions. */
export function createSheet(
  width: number,
  height: number,
  color: string,
  letterHeight: number,
): SKRSContext2D {
  const sheet = createCanvas(width, height).getContext('2d');
  sheet.fillStyle = color;
  sheet.fillRect(0, 0, width, height);
  sheet.fillStyle = '#1F2B3A';
  sheet.font = `${letterHeight}px sans-serif`;
  sheet.imageSmoothingQuality = 'high';
  return sheet;
}
