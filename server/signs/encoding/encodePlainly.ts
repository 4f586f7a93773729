import { randomUUID } from 'node:crypto';
import { setImmediate as giveWay } from 'node:timers/promises';
import { frame, framesPerSecond, pixels } from '../body/frame';
import { toYuv } from './toYuv';

const encoding = {
  ...frame,
  frameRate: framesPerSecond,
  groupOfPictures: 5 * framesPerSecond,
  speed: 0,
};
/** The first one that makes a clip small enough is taken. A higher one is coarser. */
const quantizers = [33, 37, 41];

/** Works on every machine. Its clips have a pixel for each point. */
export async function encodePlainly(
  pictures: AsyncIterable<Uint8ClampedArray>,
  mostBytes: number,
): Promise<Uint8Array> {
  const yuvs: Uint8Array[] = [];
  for await (const picture of pictures) yuvs.push(shrink(toYuv(picture)));
  let clip: Uint8Array = new Uint8Array();
  for (const quantizer of quantizers) {
    clip = await encode(yuvs, quantizer);
    if (clip.length <= mostBytes) break;
  }
  return clip;
}

/** Half as many pixels each way, for the brightness and for both tints. */
function shrink(yuv: Uint8Array): Uint8Array {
  const small = new Uint8Array(yuv.length / 4);
  let [from, to] = [0, 0];
  for (const { width, height } of [pixels, frame, frame]) {
    for (let row = 0; row < height; row += 2, from += width)
      for (const end = from + width; from < end; from += 2, to++)
        small[to] = (yuv[from]! + yuv[from + 1]! + yuv[from + width]! + yuv[from + width + 1]! + 2) / 4;
  }
  return small;
}

async function encode(yuvs: Uint8Array[], quantizationParameter: number): Promise<Uint8Array> {
  // Loaded when it is needed: few machines need it
  const h264: typeof import('h264-mp4-encoder') = require('h264-mp4-encoder');
  const encoder = await h264.createH264MP4Encoder();
  Object.assign(encoder, { ...encoding, quantizationParameter, outputFilename: `${randomUUID()}.mp4` });
  encoder.initialize();
  for (const yuv of yuvs) {
    encoder.addFrameYuv(yuv);
    await giveWay();
  }
  encoder.finalize();
  const mp4 = encoder.FS.readFile(encoder.outputFilename);
  encoder.FS.unlink(encoder.outputFilename);
  // Not after a failure: an encoder that is deleted before it has finished stops working for good
  encoder.delete();
  return mp4;
}
