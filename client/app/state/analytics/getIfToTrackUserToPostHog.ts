import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/** Neither automated players nor learners who log in through their school are tracked. */
export function getIfToTrackUserToPostHog(): boolean {
  return !gState.isInFastTestMode && !settings.useFeideLogin;
}

/** The welcome page names the privacy policy. Who has gone on from there could read about the statistics. */
export function getIfLearnerCouldKnow(): boolean {
  return Boolean(gState.authToken || gState.hasFinishedWelcomePage);
}
