import { randomUUID } from 'node:crypto';
import { setImmediate as giveWay } from 'node:timers/promises';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { drawFrame } from './drawFrame';
import { drawSigner, frame, type Signer } from './drawSigner';
import type { Brows } from './getBrows';
import type { HeldHand } from './handshapes';
import { joinClips } from './joinClips';
import { getHandAt, getSeconds, type Stop } from './moveHand';

const framesPerSecond = 30;

/** A signer, where the hand goes, and what the brows do meanwhile. */
export type Scene = { signer: Signer; stops: Stop[]; brows: Brows };

let lastClip: Promise<unknown> = Promise.resolve();

/** Makes an MP4. Of several clips, the one that was asked for first is ready first. */
export function makeClip(scene: Scene): Promise<Uint8Array> {
  const clip = lastClip.then(() => encode(scene));
  lastClip = clip.catch(() => {});
  return clip;
}

async function encode(scene: Scene): Promise<Uint8Array> {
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
  for await (const picture of drawScene(scene)) {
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

async function* drawScene({ signer, stops, brows }: Scene): AsyncGenerator<Uint8ClampedArray> {
  const seconds = getSeconds(stops);
  const faces = await drawFaces(signer, brows);
  let [hand, face, picture]: [HeldHand?, Uint8ClampedArray?, Uint8ClampedArray?] = [];
  for (let time = 0; time < seconds; time += 1 / framesPerSecond) {
    const nextHand = getHandAt(stops, time);
    const step = Math.floor(Math.min(time, seconds - time) / secondsPerFace);
    const nextFace = faces[Math.min(step, faces.length - 1)]!;
    if (!picture || nextHand !== hand || nextFace !== face) picture = drawFrame(nextFace, signer, nextHand);
    [hand, face] = [nextHand, nextFace];
    yield picture;
  }
}

const secondsPerFace = 0.07;

/** From the face at rest to the one that asks. */
function drawFaces(signer: Signer, [height, tilt]: Brows): Promise<Uint8ClampedArray[]> {
  const efforts = height || tilt ? [0, 0.35, 0.7, 1] : [0];
  return Promise.all(efforts.map((effort) => drawSigner(signer, [height * effort, tilt * effort])));
}

/** The first picture of the clip. */
export async function makeStill(signer: Signer, hand: HeldHand): Promise<Uint8Array> {
  const canvas = createCanvas(frame.width, frame.height);
  const picture = drawFrame(await drawSigner(signer), signer, hand);
  canvas.getContext('2d').putImageData(new ImageData(picture, frame.width, frame.height), 0, 0);
  return canvas.encode('jpeg', 88);
}
