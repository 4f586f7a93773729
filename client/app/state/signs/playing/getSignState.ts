import { gState } from '@/state/core/gState';
import type { SignState } from './SignState';

/** Returns the playback state that a sign box has registered for its video. */
export function getSignState(videoId: string): SignState;
export function getSignState(videoId: string, mayBeMissing: boolean): SignState | undefined;
export function getSignState(videoId: string, mayBeMissing?: boolean): SignState | undefined {
  if (!videoId) throw new Error('!videoId getSignState');
  const state = Object.hasOwn(gState.signStates, videoId) ? gState.signStates[videoId] : undefined;
  if (!state && !mayBeMissing) throw new Error(`getSignState, !signState, ${videoId}`);
  return state;
}
