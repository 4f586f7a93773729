import type { SignState } from './SignState';

/** How a sign is played on phones and in browsers: `phoneManner` and `browserManner`. */
export interface PlayerManner {
  /** A downloaded video starts nearly still, behind its picture, and is sped up when it surely runs. */
  startsSlowly(): boolean;
  hidesStills(videoId: string): boolean;
  /** The layer that draws the video can come later than the first press. */
  videoLayerComesLate: boolean;
  setSpeed(sign: SignState): void;
  play(sign: SignState): void;
  pause(sign: SignState): void;
  /** False for a message that is not about the present run. */
  takeProgress(sign: SignState, currentTime: number): boolean;
  handleError(sign: SignState, error: unknown): void;
}
