import { randomUUID } from 'node:crypto';
import { setImmediate as giveWay } from 'node:timers/promises';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { drawFrame } from './drawFrame';
import { drawSigner, frame, type Signer } from './drawSigner';
import { finishMp4 } from './finishMp4';
import { getHandAt, getSeconds, type Stop } from './moveHand';

export const framesPerSecond = 30;
/** So often comes a picture that stands for itself. A player that winds starts from one. */
const wholePictureEvery = 150;

/** A signer, and where the hand goes. */
export type Scene = { signer: Signer; stops: Stop[] };

let lastClip: Promise<unknown> = Promise.resolve();

/**
 * Makes an MP4 of one scene after another. Of several clips, the one that was asked for first is ready first. Whole
 * conversations take seconds, so nobody waits for them.
 */
export function makeClip(scenes: Scene[]): Promise<Uint8Array> {
  if (scenes.length > 1) return encode(scenes);
  const clip = lastClip.then(() => encode(scenes));
  lastClip = clip.catch(() => {});
  return clip;
}

async function encode(scenes: Scene[]): Promise<Uint8Array> {
  // Loaded when it is needed, because the server has to start fast
  const h264: typeof import('h264-mp4-encoder') = require('h264-mp4-encoder');
  const encoder = await h264.createH264MP4Encoder();
  Object.assign(encoder, {
    ...frame,
    outputFilename: `${randomUUID()}.mp4`,
    frameRate: framesPerSecond,
    groupOfPictures: wholePictureEvery,
    quantizationParameter: 35,
    speed: 8,
  });
  encoder.initialize();
  let count = 0;
  for (const scene of scenes) {
    for await (const picture of drawScene(scene)) {
      encoder.addFrameRgba(new Uint8Array(picture.buffer));
      count++;
      // The server answers others meanwhile
      await giveWay();
    }
  }
  encoder.finalize();
  const mp4 = encoder.FS.readFile(encoder.outputFilename);
  encoder.FS.unlink(encoder.outputFilename);
  // Not after a failure: an encoder that is deleted before it has finished stops working for good
  encoder.delete();
  const wholePictures = Array.from({ length: count }, (_, i) => i).filter((i) => i % wholePictureEvery === 0);
  return finishMp4(mp4, wholePictures);
}

async function* drawScene({ signer, stops }: Scene): AsyncGenerator<Uint8ClampedArray> {
  const background = await drawSigner(signer);
  const count = Math.round(getSeconds(stops) * framesPerSecond);
  let hand = getHandAt(stops, 0);
  let picture = drawFrame(background, signer, hand);
  for (let i = 0; i < count; i++) {
    const next = getHandAt(stops, i / framesPerSecond);
    if (next !== hand) picture = drawFrame(background, signer, next);
    hand = next;
    yield picture;
  }
}

/** The first picture of the clip. */
export async function makeStill({ signer, stops }: Scene): Promise<Uint8Array> {
  const canvas = createCanvas(frame.width, frame.height);
  const picture = drawFrame(await drawSigner(signer), signer, getHandAt(stops, 0));
  canvas.getContext('2d').putImageData(new ImageData(picture, frame.width, frame.height), 0, 0);
  return canvas.encode('jpeg', 88);
}
