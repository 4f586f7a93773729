import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';

/** Grey, so that the edges of light and dark screens are seen, with a pen for captions. */
export function createSheet(width: number, height: number): SKRSContext2D {
  const sheet = createCanvas(width, height).getContext('2d');
  sheet.fillStyle = '#9AA5AD';
  sheet.fillRect(0, 0, width, height);
  sheet.fillStyle = '#000000';
  sheet.font = '12px sans-serif';
  sheet.imageSmoothingQuality = 'high';
  return sheet;
}
