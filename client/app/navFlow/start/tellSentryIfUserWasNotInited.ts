import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { trans } from '@/texts/trans';

const CHECKS_AFTER_SECONDS = [15, 30, 60];

/** The start-up watchdog: reports a start that shows no page for too long. */
export function tellSentryIfUserWasNotInited(): void {
  for (const seconds of CHECKS_AFTER_SECONDS) setTimeout(() => reportMaybe(seconds), seconds * 1000);
}

function reportMaybe(seconds: number): void {
  const { activePage, splashScreenWasHidden } = gState;
  if (activePage && (build.isWeb || splashScreenWasHidden)) return;
  const probeIsBad = getIfServerProbeIsBad();
  if (seconds === CHECKS_AFTER_SECONDS[0] && probeIsBad) {
    setFlashMessage(trans('Something seems wrong with the server connection.'));
  }
  const page = activePage ? 'activePage' : '!activePage';
  const splash = build.isWeb ? '' : `, ${splashScreenWasHidden ? 'splashHidden' : '!splashHidden'}`;
  report(
    `${seconds}s since init start, ${page}${splash} (${getServerRootMaybe()}, cdProbeBad: ${probeIsBad})`,
  );
}

/** Returns whether the probe of `initAuthenticatedUser` has no good answer. */
function getIfServerProbeIsBad(): boolean {
  return !!gState.codeDateRequestSentAtMs && !gState.codeDateRequestResponse?.ok;
}

function getServerRootMaybe(): string {
  try {
    return getServerRoot();
  } catch {
    return 'no server root';
  }
}
