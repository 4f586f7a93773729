import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import { pixels } from '../body/frame';

export const toWebp = (picture: Uint8ClampedArray): Promise<Uint8Array> =>
  toCanvas(picture).encode('webp', 80);

export function toCanvas(picture: Uint8ClampedArray): Canvas {
  const canvas = createCanvas(pixels.width, pixels.height);
  canvas.getContext('2d').putImageData(new ImageData(picture, pixels.width, pixels.height), 0, 0);
  return canvas;
}
