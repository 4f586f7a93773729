import { mix, subtract, type Vector } from '../body/vectors';
import { leftArm, limbNumbers, type Raster } from './Raster';
import type { ShadowMap } from './ShadowMap';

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
  /** Fraction of shade on the left hand, so that touching hands can be told apart. */
  leftShade: 0.6,
};

export type Shadows = { left: ShadowMap; right: ShadowMap };

/** Writes the rendered pixels into a picture, with their colours and shadows. */
export function colorIn(raster: Raster, picture: Uint8ClampedArray, colors: Colors, shadows?: Shadows): void {
  const { width, number, seen, shade, nail, ink, starts, ends } = raster;
  const paints = getPaints(colors);
  const [inkRed, inkGreen, inkBlue] = colors.ink;
  const [nailRed, nailGreen, nailBlue] = colors.nail;
  for (let row = 0; row < raster.height; row++) {
    for (let i = row * width + starts[row]!, end = row * width + ends[row]!; i < end; i++) {
      if (!number[i] && !ink[i]) continue;
      const at = 4 * i;
      let red = picture[at]!;
      let green = picture[at + 1]!;
      let blue = picture[at + 2]!;
      if (number[i]) {
        const { limb } = seen[number[i]!]!;
        const shadow = shadows?.[limb & leftArm ? 'left' : 'right'].getStrength(i % width, row) ?? 0;
        const dark = shade[i]! + (1 - shade[i]!) * shadow;
        const paint = paintLength * limb;
        const change = paint + (dark < 0 ? 6 : 3);
        const effort = Math.abs(dark);
        red = paints[paint]! + paints[change]! * effort;
        green = paints[paint + 1]! + paints[change + 1]! * effort;
        blue = paints[paint + 2]! + paints[change + 2]! * effort;
        if (nail[i]) {
          const part = nail[i]! / 255;
          red += (nailRed - red) * part;
          green += (nailGreen - green) * part;
          blue += (nailBlue - blue) * part;
        }
      }
      const part = ink[i]! / 255;
      picture[at] = red + (inkRed - red) * part;
      picture[at + 1] = green + (inkGreen - green) * part;
      picture[at + 2] = blue + (inkBlue - blue) * part;
    }
  }
}

const paintLength = 9;

/** Returns for each limb its colour, and the differences to its shade and to its paler inner side. */
function getPaints({ palm, skin, skinShade, sleeve, sleeveShade, ink }: Colors): Float32Array {
  const paints = new Float32Array(paintLength * 2 * leftArm);
  const set = (limb: number, color: Rgb, dark: Rgb, pale = color) =>
    paints.set([...color, ...subtract(dark, color), ...subtract(pale, color)], paintLength * limb);
  const leftSkin = mix(skin, skinShade, params.leftShade);
  for (let limb = 1; limb < limbNumbers.sleeve; limb++) {
    set(limb, skin, skinShade, palm);
    set(limb + leftArm, leftSkin, mix(skinShade, ink, params.leftShade / 4), mix(palm, skin, 0.3));
  }
  for (const side of [0, leftArm]) set(side + limbNumbers.sleeve, sleeve, sleeveShade);
  return paints;
}
