import type { SignState } from './SignState';

/** Adapter for the video players of phones and browsers. */
export interface PlayerAdapter {
  /** Whether downloaded videos start nearly paused behind their still, and are sped up once they surely play. */
  startsSlowly(): boolean;
  hidesStills(videoId: string): boolean;
  /** Whether to retry a re-render of the video layer that hasn't mounted yet. */
  videoLayerComesLate: boolean;
  setSpeed(sign: SignState): void;
  play(sign: SignState): void;
  pause(sign: SignState): void;
  /** Returns false for a late event of an earlier playback. */
  takeProgress(sign: SignState, currentTime: number): boolean;
  handleError(sign: SignState, error: unknown): void;
}
