import { build } from '@/platform/device/build';
import { isTablet } from '@/platform/device/isTablet';
import { fonts } from '@/platform/drawing/fonts';
import { outsideServices } from '@/platform/services/outsideServices';
import { logAppBeingOpened, trackAppLaunch } from '@/state/analytics/appOpens';
import { initPostHogApp } from '@/state/analytics/initPostHogApp';
import { gState } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { settings } from '@/state/core/settings';
import { replayHeldProblems } from '@/state/logging/reportProblem';
import { startErrorReporting } from '@/state/logging/startErrorReporting';
import { trackObj } from '@/state/logging/trackObj';
import { luAssetLoader_homePage } from '@/state/signs/ahead/luAssetLoader_homePage';
import { addErrorListener_native } from './globalErrorHandler';
import { initShared } from './initShared';
import {
  initAndroidListeners,
  initLoadAndUnloadListenerApp,
  initMobileKeyboardListeners,
  initMobileListeners,
} from './platformListeners';
import { startSplashActiveTimer } from './splash';
import { tellSentryIfUserWasNotInited } from './tellSentryIfUserWasNotInited';
import { withTimeLimit } from './withTimeLimit';

const ERROR_REPORTING_DELAY_MS = 3000;
/** Fonts that load later than this change the texts while they are read. */
const LONGEST_WAIT_FOR_FONTS_MS = 3000;

/** Starts the app, up to the first page. Runs once. */
export async function init_native(): Promise<void> {
  const startedAt = Date.now();
  console.log('init_native');
  trackObj.IN('init.native');
  gState.lastOpenMs = startedAt;
  gState.firstOpenInRamMs ??= startedAt;
  startSplashActiveTimer();
  addErrorListener_native();
  tellSentryIfUserWasNotInited();
  await loadFonts();
  if (build.isAndroid && !fonts.getIfLoaded('Regular')) {
    report('Android fonts failed to load silently after loadFonts()');
  }
  setTimeout(initErrorReportingApp, ERROR_REPORTING_DELAY_MS);
  initDeviceInfoApp();
  initPostHogApp();
  initMobileListeners();
  if (build.isAndroid) initAndroidListeners();
  initMobileKeyboardListeners();
  await initShared();
  luAssetLoader_homePage();
  initLoadAndUnloadListenerApp();
  logAppBeingOpened();
  trackAppLaunch(startedAt);
  trackObj.OUT('init.native');
}

export async function loadFonts(): Promise<void> {
  try {
    await withTimeLimit(fonts.load(), LONGEST_WAIT_FOR_FONTS_MS);
  } catch (error) {
    console.log('Font.loadAsync failed:', error);
  }
}

export function initDeviceInfoApp(): void {
  globalThis.isAndroid = build.isAndroid;
  globalThis.isIos = build.isIos;
  globalThis.isPad = isTablet;
  globalThis.isPhone = !isTablet;
  globalThis.isDesktop = false;
}

export function initErrorReportingApp(): void {
  prodWrap(() => {
    const { web, ios, android } = settings.sentryDsn;
    const dsn = build.isWeb ? web : build.isIos ? ios : android;
    if (!dsn) {
      console.log('[Sentry] Skipping init: missing DSN for platform');
      return;
    }
    const release = String(settings.codeDateMs);
    globalThis.sentryLibrary = startErrorReporting(dsn, release);
    outsideServices.nativeCrashes?.start(dsn, release);
    replayHeldProblems();
  });
}
