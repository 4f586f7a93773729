import { downloadableAssetTypes } from '@/state/core/signAssetTypes';

// The fields of `gState` that `setPermVar` stores, so that the next start finds them as they were, with the values that
// they have until then. A new one needs no more than a line here.

/** Of the learner: a log-out puts them back. */
export class StoredUntilLogOut {
  authToken: string | null = null;
  loggedInWithoutCode = false;
  /** The learner gave an address when there was no connection. */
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

/** Of the device: a log-out leaves them. */
export class StoredForGood {
  assetDownloadStateObjects: App.AssetDownloadStateObjects = Object.fromEntries(
    downloadableAssetTypes.map((type) => [type, {}]),
  );
  onboardingStatus: OnboardingStatus | null = null;
  /** How often each illustration of the finished screens was shown. */
  finishedScreenMainIllustrationCounts: Record<string, number> = {};
}

export type StoredFields = StoredUntilLogOut & StoredForGood;
