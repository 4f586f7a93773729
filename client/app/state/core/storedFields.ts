import { downloadableAssetTypes } from '@/state/core/signAssetTypes';

// The fields of `gState` that `setPermVar` stores on the device, with their initial values. To store a new field, add
// a line here.

/** Fields of the learner. A log-out resets them. */
export class StoredUntilLogOut {
  authToken: string | null = null;
  loggedInWithoutCode = false;
  /** The learner entered an email address without a connection. */
  accountIsToBeCreated: boolean | null = null;
  lastAuthHasBeenLogged: boolean | null = null;
  nameGivenInAuthFlow: string | null = null;
  emailGivenInAuthFlow: string | null = null;
  tosCheckButtonValue: 1 | 0 = 1;
  hasFinishedWelcomePage: 1 | 0 | null = null;
  welcomePageGateSeen_v1: 1 | 0 | null = null;
  welcomePageGateCompleted_v1: 1 | 0 | null = null;
  msOnboardingStart: number | null = null;
  languageChosen: string | null = null;
}

export type OnboardingStatus = 'Initiated' | 'Completed' | 'Exited';

/** Fields of the device. A log-out leaves them. */
export class StoredForGood {
  assetDownloadStateObjects: App.AssetDownloadStateObjects = Object.fromEntries(
    downloadableAssetTypes.map((type) => [type, {}]),
  );
  onboardingStatus: OnboardingStatus | null = null;
  /** How often each illustration of the finished screens was shown. */
  finishedScreenMainIllustrationCounts: Record<string, number> = {};
}

export type StoredFields = StoredUntilLogOut & StoredForGood;
