import { frame } from '../body/frame';

/** The encoder's own colours: how bright each point is, then two tints, each of four points together. */
export function toYuv(picture: Uint8ClampedArray): Uint8Array {
  const { width, height } = frame;
  const yuv = new Uint8Array((width * height * 3) / 2);
  const [blueness, redness] = [width * height, (width * height * 5) / 4];
  for (let row = 0, tint = 0; row < height; row += 2) {
    for (let column = 0; column < width; column += 2, tint++) {
      const at = row * width + column;
      let [red, green, blue] = [0, 0, 0];
      for (const i of [at, at + 1, at + width, at + width + 1]) {
        const [r, g, b] = [picture[4 * i]!, picture[4 * i + 1]!, picture[4 * i + 2]!];
        yuv[i] = (66 * r + 129 * g + 25 * b + 4224) >> 8;
        red += r;
        green += g;
        blue += b;
      }
      yuv[blueness + tint] = (-38 * red - 74 * green + 112 * blue + 131_584) >> 10;
      yuv[redness + tint] = (112 * red - 94 * green - 18 * blue + 131_584) >> 10;
    }
  }
  return yuv;
}
