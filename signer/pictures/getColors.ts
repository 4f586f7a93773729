import { add, mix } from '../body/vectors';
import type { Colors, Rgb } from './colorIn';
import type { Signer } from './drawSigner';

export function getColors({ skin, top }: Signer): Colors {
  return {
    palm: add(toRgb(skin[0]), [20, 28, 38]),
    skin: toRgb(skin[0]),
    skinShade: toRgb(skin[1]),
    nail: mix(toRgb(skin[0]), [255, 255, 255], 0.5),
    sleeve: toRgb(top[0]),
    sleeveShade: toRgb(top[1]),
    ink: toRgb('#1F2B3A'),
  };
}

export const toRgb = (hex: string): Rgb =>
  [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)) as Rgb;
