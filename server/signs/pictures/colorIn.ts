import { mix, type Vector } from '../body/vectors';
import { fineness, leftArm, type Raster, tones } from './Raster';

export type Rgb = Vector;
export type Colors = { skin: Rgb; skinShade: Rgb; nail: Rgb; sleeve: Rgb; sleeveShade: Rgb; ink: Rgb };

const params = {
  /** How much darker the left hand is, so that hands that touch can be told apart. */
  leftShade: 0.6,
  /** A hand that is so near to the other one throws a shadow on it. */
  shadow: { points: 5, reachMm: 70 },
};

/** Paints what the raster shows onto a picture, in plain colours with a shade. */
export function colorIn(raster: Raster, picture: Uint8ClampedArray, colors: Colors): void {
  const { width, tone, limb, shade, starts, ends } = raster;
  const paints = getPaints(colors);
  const parts = [0, 1, width, width + 1];
  for (let row = 0; row < raster.height; row += fineness) {
    const start = Math.min(starts[row]!, starts[row + 1]!) & ~1;
    const end = Math.max(ends[row]!, ends[row + 1]!);
    for (let column = start; column < end; column += fineness) {
      const first = row * width + column;
      let red = 0;
      let green = 0;
      let blue = 0;
      let count = 0;
      for (let part = 0; part < 4; part++) {
        const i = first + parts[part]!;
        if (!tone[i]) continue;
        const paint = 6 * (tone[i]! + (limb[i]! & leftArm));
        const dark = isInShadow(raster, i) ? 1 : shade[i]!;
        red += paints[paint]! + paints[paint + 3]! * dark;
        green += paints[paint + 1]! + paints[paint + 4]! * dark;
        blue += paints[paint + 2]! + paints[paint + 5]! * dark;
        count++;
      }
      if (!count) continue;
      const at = first + column;
      const rest = 4 - count;
      picture[at] = (red + picture[at]! * rest) / 4;
      picture[at + 1] = (green + picture[at + 1]! * rest) / 4;
      picture[at + 2] = (blue + picture[at + 2]! * rest) / 4;
    }
  }
}

function isInShadow({ width, limb, depth }: Raster, i: number): boolean {
  const above = i - params.shadow.points * fineness * (width + 1);
  if (above < 0 || !limb[above] || !((limb[above]! ^ limb[i]!) & leftArm)) return false;
  const gap = depth[above]! - depth[i]!;
  return gap > 0 && gap < params.shadow.reachMm;
}

/** For each tone, and behind them for those of the left arm: its colour in the light, and what the shade adds. */
function getPaints({ skin, skinShade, nail, sleeve, sleeveShade, ink }: Colors): Float32Array {
  const paints = new Float32Array(6 * 2 * leftArm);
  const set = (tone: number, bright: Rgb, dark: Rgb) =>
    paints.set([...bright, ...dark.map((value, i) => value - bright[i]!)], 6 * tone);
  const leftSkin = mix(skin, skinShade, params.leftShade);
  const leftSkinShade = mix(skinShade, ink, params.leftShade / 4);
  for (const tone of [tones.skin, tones.palm]) {
    set(tone, skin, skinShade);
    set(tone + leftArm, leftSkin, leftSkinShade);
  }
  for (const side of [0, leftArm]) {
    set(side + tones.nail, nail, nail);
    set(side + tones.sleeve, sleeve, sleeveShade);
    set(side + tones.ink, ink, ink);
  }
  return paints;
}
