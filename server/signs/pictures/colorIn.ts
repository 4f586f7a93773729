import { mix, subtract, type Vector } from '../body/vectors';
import { fineness, leftArm, type Raster, tones } from './Raster';

export type Rgb = Vector;
export type Colors = {
  palm: Rgb;
  skin: Rgb;
  skinShade: Rgb;
  nail: Rgb;
  sleeve: Rgb;
  sleeveShade: Rgb;
  ink: Rgb;
};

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
        const dark = isInShadow(raster, i) ? 1 : shade[i]!;
        const paint = paintLength * (tone[i]! + (limb[i]! & leftArm));
        const change = paint + (dark < 0 ? 6 : 3);
        const effort = Math.abs(dark);
        red += paints[paint]! + paints[change]! * effort;
        green += paints[paint + 1]! + paints[change + 1]! * effort;
        blue += paints[paint + 2]! + paints[change + 2]! * effort;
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

const paintLength = 9;

/**
 * For each tone, and behind them for those of the left arm: its colour, what the shade adds to it, and what the inner side
 * of a hand adds.
 */
function getPaints({ palm, skin, skinShade, nail, sleeve, sleeveShade, ink }: Colors): Float32Array {
  const paints = new Float32Array(paintLength * 2 * leftArm);
  const set = (tone: number, color: Rgb, dark: Rgb, pale = color) =>
    paints.set([...color, ...subtract(dark, color), ...subtract(pale, color)], paintLength * tone);
  const leftSkin = mix(skin, skinShade, params.leftShade);
  set(tones.skin, skin, skinShade, palm);
  set(tones.skin + leftArm, leftSkin, mix(skinShade, ink, params.leftShade / 4), mix(palm, skin, 0.3));
  for (const side of [0, leftArm]) {
    set(side + tones.nail, nail, nail);
    set(side + tones.sleeve, sleeve, sleeveShade);
    set(side + tones.ink, ink, ink);
  }
  return paints;
}
