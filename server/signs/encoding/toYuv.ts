import { pixels } from '../body/frame';

const { width, height } = pixels;

/** The colours of encoders: how bright each pixel is, then two tints, each of four pixels together. */
export function toYuv(picture: Uint8ClampedArray): Uint8Array {
  const yuv = new Uint8Array((width * height * 3) / 2);
  const redness = (width * height) / 4;
  let tint = width * height;
  for (let row = 0; row < height; row += 2) {
    for (let i = row * width; i < (row + 1) * width; i += 2, tint++) {
      const [above, below] = [4 * i, 4 * (i + width)];
      yuv[i] = getBrightness(picture, above);
      yuv[i + 1] = getBrightness(picture, above + 4);
      yuv[i + width] = getBrightness(picture, below);
      yuv[i + width + 1] = getBrightness(picture, below + 4);
      const red = picture[above]! + picture[above + 4]! + picture[below]! + picture[below + 4]!;
      const green = picture[above + 1]! + picture[above + 5]! + picture[below + 1]! + picture[below + 5]!;
      const blue = picture[above + 2]! + picture[above + 6]! + picture[below + 2]! + picture[below + 6]!;
      yuv[tint] = (-38 * red - 74 * green + 112 * blue + 131_584) >> 10;
      yuv[tint + redness] = (112 * red - 94 * green - 18 * blue + 131_584) >> 10;
    }
  }
  return yuv;
}

const getBrightness = (picture: Uint8ClampedArray, at: number) =>
  (66 * picture[at]! + 129 * picture[at + 1]! + 25 * picture[at + 2]! + 4224) >> 8;
