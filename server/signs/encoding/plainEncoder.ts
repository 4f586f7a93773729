import { randomUUID } from 'node:crypto';
import { setImmediate as giveWay } from 'node:timers/promises';
import { frame, framesPerSecond } from '../body/frame';
import type { Encoder } from './startEncoder';
import { toYuv } from './toYuv';

const encoding = {
  ...frame,
  frameRate: framesPerSecond,
  groupOfPictures: 5 * framesPerSecond,
  speed: 0,
};
/** The first one that makes a clip small enough is taken. A higher one is coarser. */
const quantizers = [33, 37, 41];

/** Works on every machine. Its pictures have a pixel for each point. */
export function startPlainEncoder(mostBytes: number): Encoder {
  const pictures: Uint8Array[] = [];
  return {
    add: async (picture) => {
      pictures.push(toYuv(picture));
    },
    finish: async () => {
      let clip: Uint8Array = new Uint8Array();
      for (const quantizer of quantizers) {
        clip = await encode(pictures, quantizer);
        if (clip.length <= mostBytes) break;
      }
      return clip;
    },
  };
}

async function encode(pictures: Uint8Array[], quantizationParameter: number): Promise<Uint8Array> {
  // Loaded when it is needed: few machines need it
  const h264: typeof import('h264-mp4-encoder') = require('h264-mp4-encoder');
  const encoder = await h264.createH264MP4Encoder();
  Object.assign(encoder, { ...encoding, quantizationParameter, outputFilename: `${randomUUID()}.mp4` });
  encoder.initialize();
  for (const picture of pictures) {
    encoder.addFrameYuv(picture);
    await giveWay();
  }
  encoder.finalize();
  const mp4 = encoder.FS.readFile(encoder.outputFilename);
  encoder.FS.unlink(encoder.outputFilename);
  // Not after a failure: an encoder that is deleted before it has finished stops working for good
  encoder.delete();
  return mp4;
}
