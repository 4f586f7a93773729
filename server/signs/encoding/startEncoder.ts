import { startPlainEncoder } from './plainEncoder';
import { findX264, startX264 } from './x264';

/** Takes different pictures one after another, and makes an MP4 of them. A picture may change once it was added. */
export type Encoder = {
  add: (picture: Uint8ClampedArray) => Promise<void>;
  finish: () => Promise<Uint8Array>;
};

let ffmpeg: Promise<string | null> | undefined;

/** Sharp and small, where that can be had. */
export async function startEncoder(mostBytes: number): Promise<Encoder> {
  ffmpeg ??= findX264();
  const path = await ffmpeg;
  return path ? startX264(path) : startPlainEncoder(mostBytes);
}
