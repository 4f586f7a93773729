import { randomUUID } from 'node:crypto';
import { setImmediate as giveWay } from 'node:timers/promises';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { drawFrame } from './drawFrame';
import { drawSigner, frame, type Signer } from './drawSigner';
import { joinClips } from './joinClips';
import { getHandAt, getSeconds, type Stop } from './moveHand';

const framesPerSecond = 30;

/** A signer, and where the hand goes. */
export type Scene = { signer: Signer; stops: Stop[] };

let lastClip: Promise<unknown> = Promise.resolve();

/** Makes an MP4. Of several clips, the one that was asked for first is ready first. */
export function makeClip(scene: Scene): Promise<Uint8Array> {
  const clip = lastClip.then(() => encode(scene));
  lastClip = clip.catch(() => {});
  return clip;
}

async function encode({ signer, stops }: Scene): Promise<Uint8Array> {
  // Loaded when it is needed, because the server has to start fast
  const h264: typeof import('h264-mp4-encoder') = require('h264-mp4-encoder');
  const encoder = await h264.createH264MP4Encoder();
  Object.assign(encoder, {
    ...frame,
    outputFilename: `${randomUUID()}.mp4`,
    frameRate: framesPerSecond,
    groupOfPictures: 5 * framesPerSecond,
    quantizationParameter: 35,
    speed: 8,
  });
  encoder.initialize();
  const background = await drawSigner(signer);
  const count = Math.round(getSeconds(stops) * framesPerSecond);
  let hand = getHandAt(stops, 0);
  let picture = drawFrame(background, signer, hand);
  for (let i = 0; i < count; i++) {
    const next = getHandAt(stops, i / framesPerSecond);
    if (next !== hand) picture = drawFrame(background, signer, next);
    hand = next;
    encoder.addFrameRgba(new Uint8Array(picture.buffer));
    // The server answers others meanwhile
    await giveWay();
  }
  encoder.finalize();
  const mp4 = encoder.FS.readFile(encoder.outputFilename);
  encoder.FS.unlink(encoder.outputFilename);
  // Not after a failure: an encoder that is deleted before it has finished stops working for good
  encoder.delete();
  return joinClips([mp4]);
}

/** The first picture of the clip. */
export async function makeStill({ signer, stops }: Scene): Promise<Uint8Array> {
  const canvas = createCanvas(frame.width, frame.height);
  const picture = drawFrame(await drawSigner(signer), signer, getHandAt(stops, 0));
  canvas.getContext('2d').putImageData(new ImageData(picture, frame.width, frame.height), 0, 0);
  return canvas.encode('jpeg', 88);
}
