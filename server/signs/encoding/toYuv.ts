import { frame, pixels, sharpness } from '../body/frame';

/** The encoder's own colours, for each point: how bright it is, then two tints, each of four points together. */
export function toYuv(picture: Uint8ClampedArray): Uint8Array {
  const count = frame.width * frame.height;
  const yuv = new Uint8Array(count * 1.5);
  let [point, tint] = [0, count];
  for (let row = 0; row < frame.height; row++) {
    for (let column = 0; column < frame.width; column++) {
      const [red, green, blue] = getMean(picture, column, row, 1);
      yuv[point++] = (66 * red + 129 * green + 25 * blue + 4224) / 256;
    }
  }
  for (let row = 0; row < frame.height; row += 2) {
    for (let column = 0; column < frame.width; column += 2, tint++) {
      const [red, green, blue] = getMean(picture, column, row, 2);
      yuv[tint] = (-38 * red - 74 * green + 112 * blue + 32_896) / 256;
      yuv[tint + count / 4] = (112 * red - 94 * green - 18 * blue + 32_896) / 256;
    }
  }
  return yuv;
}

/** The colour of so many points each way, together. */
function getMean(picture: Uint8ClampedArray, column: number, row: number, points: number) {
  const size = points * sharpness;
  let [red, green, blue] = [0, 0, 0];
  for (let y = row * sharpness; y < row * sharpness + size; y++) {
    for (let i = 4 * (y * pixels.width + column * sharpness), end = i + 4 * size; i < end; i += 4) {
      red += picture[i]!;
      green += picture[i + 1]!;
      blue += picture[i + 2]!;
    }
  }
  return [red / size ** 2, green / size ** 2, blue / size ** 2] as const;
}
