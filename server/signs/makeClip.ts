import { setImmediate as giveWay } from 'node:timers/promises';
import h264 from 'h264-mp4-encoder';
import { drawFrame } from './drawFrame';
import { drawSigner, frame, type Signer } from './drawSigner';
import { finishMp4 } from './finishMp4';
import type { HeldHand } from './handshapes';
import { mixHands } from './moveHand';
import type { Stop } from './spell';

const framesPerSecond = 30;
/** So often comes a picture that stands for itself. A player that winds starts from one. */
const wholePictureEvery = 150;
/** How far before and after a moment the hand's way is looked at, so that it starts, turns and stops softly. */
const softness = 0.05;

export type Scene = { signer: Signer; stops: Stop[] };

/** Makes an MP4 of one scene after another. */
export async function makeClip(scenes: Scene[]): Promise<Uint8Array> {
  const encoder = await h264.createH264MP4Encoder();
  try {
    Object.assign(encoder, {
      ...frame,
      frameRate: framesPerSecond,
      quantizationParameter: 33,
      groupOfPictures: wholePictureEvery,
      speed: 5,
    });
    encoder.initialize();
    let count = 0;
    for (const { signer, stops } of scenes) {
      const background = await drawSigner(signer);
      let last: HeldHand | undefined;
      let picture = background;
      for (const hand of getHands(stops)) {
        if (hand !== last) picture = drawFrame(background, signer, hand);
        last = hand;
        encoder.addFrameRgba(picture);
        count++;
        // The server answers others meanwhile
        await giveWay();
      }
    }
    encoder.finalize();
    const wholePictures = Array.from({ length: Math.ceil(count / wholePictureEvery) }, (_, i) => i * wholePictureEvery);
    return finishMp4(encoder.FS.readFile(encoder.outputFilename), wholePictures);
  } finally {
    encoder.delete();
  }
}

export function getHands(stops: Stop[]): HeldHand[] {
  const duration = stops.reduce((sum, { move, hold }, i) => sum + (i ? move : 0) + hold, 0);
  const count = Math.round(duration * framesPerSecond);
  return Array.from({ length: count }, (_, i) => {
    const time = i / framesPerSecond;
    const [before, now, after] = [time - softness, time, time + softness].map((t) => getHandAt(stops, t));
    return before === after ? now! : mixHands(mixHands(before!, after!, 0.5), now!, 1 / 3);
  });
}

function getHandAt(stops: Stop[], time: number): HeldHand {
  let end = 0;
  for (const [i, { hand, move, hold }] of stops.entries()) {
    const arrival = end + (i ? move : 0);
    if (time < arrival) return mixHands(stops[i - 1]?.hand ?? hand, hand, 1 - (arrival - time) / move);
    end = arrival + hold;
    if (time <= end) return hand;
  }
  return stops.at(-1)!.hand;
}
