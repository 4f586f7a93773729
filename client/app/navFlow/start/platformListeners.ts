import { fetchAndSaveUserInfo } from '@/navFlow/account/userInfo';
import { onPressBackOrExitIcon } from '@/navFlow/onPressBackOrExitIcon';
import { onAppStateChange } from '@/platform/device/appState';
import { onBackButton } from '@/platform/touch/backButton';
import { onKeyboardChange } from '@/platform/touch/keyboard';
import { logAppBeingClosed, logAppBeingOpened } from '@/state/analytics/appOpens';
import { logActivityLeave } from '@/state/analytics/trackActivity';
import { fetchCollectionsForUser } from '@/state/collections/fetchCollectionsForUser';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getIfLearningPage } from '@/state/learnFlow/getIfLearningPage';
import { mergeUnreadProgress } from '@/state/progress/device/fetchUserObjectsFromAsyncStorage';
import { subscribeToOtherTabs } from '@/state/progress/device/subscribeToOtherTabs';
import { refetchMaybe } from '@/state/progress/exchange/refetchMaybe';
import { registerUserAsVisitingTodayIfNotAlreadyDone } from '@/state/progress/registerUserAsVisitingTodayIfNotAlreadyDone';
import { saveStatsObj } from '@/state/progress/saveStatsObj';
import { refreshStreak } from '@/state/streaks/considerCalculatingStreakStuff';

export function initMobileListeners(): void {
  subscribeToOtherTabs();
  onAppStateChange((state) => {
    if (state === 'active') appBecameActive();
  });
}

/** Syncs progress when the app returns to the foreground. It may have been open for days. */
export function appBecameActive(): void {
  if (!gState.statsObject) return;
  mergeUnreadProgress();
  // Fetch first: the visit below changes the stats, and the server only replies with stats that are new to this device
  if (gState.authToken) refetchMaybe().then(fetchCollectionsForUser);
  registerUserAsVisitingTodayIfNotAlreadyDone();
  refreshStreak();
}

export function initAndroidListeners(): void {
  onBackButton(() => {
    // There is no page to leave before the first one
    if (gState.activePage) onPressBackOrExitIcon();
  });
}

export function initMobileKeyboardListeners(): void {
  onKeyboardChange({
    onShown: (height) => {
      gState.keyboardIsOpened = true;
      gState.keyboardHasBeenOpenedInSession = true;
      if (height) saveKeyboardHeight(height);
      notify('Keyboard toggle');
    },
    onHidden: () => {
      gState.keyboardIsOpened = false;
      notify('Keyboard toggle');
    },
    onMeasured: saveKeyboardHeight,
  });
}

function saveKeyboardHeight(height: number): void {
  const isFirstHeight = !gState.keyboardHeight;
  gState.keyboardHeight = height;
  if (isFirstHeight) notify('Height of keyboard was set');
}

/** Saves progress at each departure, which some systems report in several steps. Phones may then end the app. */
export function initLoadAndUnloadListenerApp(): void {
  let isAway = false;
  onAppStateChange((state) => {
    const wasAway = isAway;
    isAway = state !== 'active';
    if (isAway && !wasAway) handleDeparture();
    if (!isAway && wasAway) handleReturn();
  });
}

function handleDeparture(): void {
  if (gState.statsObject) saveStatsObj(true);
  if (getIfLearningPage(gState.activePage)) logActivityLeave('Closing app');
  logAppBeingClosed();
}

function handleReturn(): void {
  logAppBeingOpened();
  // `fetchAndSaveUserInfo` reports its errors itself
  if (gState.authenticatedUserWasInited) fetchAndSaveUserInfo().catch(() => {});
}
