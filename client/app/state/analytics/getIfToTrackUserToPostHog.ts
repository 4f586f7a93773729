import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/** Neither bots nor learners who log in through their school are tracked. */
export function getIfToTrackUserToPostHog(): boolean {
  return !gState.isInFastTestMode && !settings.useFeideLogin;
}

/** The welcome page names the privacy policy. While it is open, and before the first page is, nothing leaves the device. */
export function getIfWelcomePageIsPassed(): boolean {
  return !['', 'WelcomePage'].includes(gState.activePage);
}
