import { build } from '@/platform/device/build';
import { buildSettings } from './buildSettings';
import { devParams } from './devParams';
import { editionData } from './editionData';
import { getCodeDateSettings } from './getCodeDateSettings';
import { sharedSettingsDefaults } from './sharedSettingsDefaults';

export type HapticStrength = 'Light' | 'Medium' | 'Heavy' | '';
export type NavbarMode = 'old' | 'old-clean' | 'native' | 'floating-opaque';

const onPhone = build.isAndroid || build.isIos;

const screensAndNavigation = {
  navbarMode: 'old' as NavbarMode,
  mainIllustration_maxHeightFraction: 0.4,
  /** Width divided by height of a sign video. */
  videoRatio: 1.3,
  skipAuthRequests: false,
  moduleLockingIsActive: true,
  initialDevPage: null as string | null,
};

const signVideos = {
  dontUseDownloadedVideos: false,
  playSlowOnInit_Android: true,
  playSlowOnInit_IOS: true,
  playSlowOnInitTurnOffDelayMs_Android: 900,
  playSlowOnInitTurnOffDelayMs_IOS: 700,
  hideImageOnPlaybackStart_Android: false,
  hideImageOnPlaybackStart_IOS: true,
  dontShowSignVideos: false,
  dontShowSignImagesWhenVideoPreloaded: !onPhone,
  dontShowSignImagesWhenVideoDownloaded: !onPhone,
  dontShowSignImagesWhenVideoNeither: false,
  useBackgroundImages: true,
};

const lessons = {
  newLessonAlgo: true,
  lessonLengthTarget: 17,
  /** The recall score at which a sign counts as learned. */
  recallScoreToReach: 2.5,
  taskType: null as string | null,
  lu: null as string | null,
  showOptionsInChatWhenThereIsJustOne: false,
  /** Reserves the space of a sign above the options of a dialogue. */
  showEmtpyBoxAboveOptions: false,
  timeToFadeIn: 0,
  animateFadeIn: build.isIos,
  timeBeforeSignSeen: 500,
  timeWaitChatLessons: 1500,
  haveContinueConversationButton: true,
  quizTasksPerSession: 14,
  flashcardsPerSession: 12,
};

const finishedScreens = {
  msBetweenFinishedScreenAnimations: 500,
  animateFinishedScreenCounters: true,
  hapticAnimationFinishedScreen: true,
};

const haptics = {
  hapticTaskAnswer: 'Light' as HapticStrength,
  hapticBottomBarIcon: 'Light' as HapticStrength,
  hapticNavbar: 'Light' as HapticStrength,
  hapticInputField: 'Light' as HapticStrength,
  hapticInputFieldSelection: 'Medium' as HapticStrength,
  hapticAutocompleteSelection: 'Medium' as HapticStrength,
  hapticProfileItem: 'Light' as HapticStrength,
};

const startUpAndSync = {
  waitForContentDataFetching: true,
  deleteLegacyLuhData: true,
};

const logging = {
  clSignLoad: false,
  /** Logs what signs do on the console. */
  clSignPlay: false,
  clLoadLuAssetVerbose: false,
  clNotifies: false,
  clAsyncSaves: false,
  alertInsteadOfSentry: false,
  sentryCallsFromDevToo: !build.isIos,
};

const analytics = {
  posthogApiKey: buildSettings.posthogApiKey,
  requestTrackingProbability: 1,
};

const countryFlags = {
  isUS: false,
  isNorway: false,
  isUK: false,
  isFrance: false,
  isPakistan: false,
  isEnglishSpeaking: false,
};

/** Rules for who counts as a developer. Empty entries match nobody. */
const developers = {
  devUserEmails: [] as string[],
  devUserEmailDomain: '',
  devUserEmailExceptions: [] as string[],
  namedDeveloperEmails: [] as string[],
  namedDeveloperNameFragment: '',
  namedDeveloperDeviceName: '',
  devAccessEmailDomains: [] as string[],
  /** Part of the host name of the developers' own web deployment. */
  devWebHostMarker: '',
  /** Typed into the dictionary, this word makes anybody a developer for one session. Lower case, no spaces. */
  devModeWord: '',
  /** The log-in of the bots. The server accepts the code only if TEST_LOG_IN names it. */
  testerEmail: 'tester@example.org',
  testerLogInCode: '0990',
};

const otherDefaults = {
  /** Development builds assign A/B variants at each start instead of reading the stored ones. */
  changingAbParamsDev: true,
  changingAbParamsDevNonAuth: true,
};

/** Settings that the app never reads. Hook code may, and developers see them in the inspector. */
const readByNobody = {
  pointsCorrectTaskAnswer: 10,
  pointsFlashcardResponse: 5,
  pointsInstructionCompletion: 5,
  pointsLessonInfoScreenCompletion: 5,
  pointsConversationStepCompletion: 5,
  pointsChatStepCompletion: 5,
  mainIllustration_widthCW: 327,
  maxTimeBeforeConversationNextButton: 8000,
  skipLessonInfoScreens: false,
  lessonInfoScreensToSkip: {} as Record<string, boolean>,
  userFragmentLessons: false,
  animateAnswerResponseBox: false,
  hapticOrangeButton: 'Light' as HapticStrength,
  hapticButton: 'Light' as HapticStrength,
  hapticCorrectAnswerSubmit: 'Light' as HapticStrength,
  hapticWrongAnswerSubmit: 'Light' as HapticStrength,
  hapticTopBarIcon: 'Light' as HapticStrength,
  hapticBottomConvoLesson: 'Light' as HapticStrength,
  allowAsyncStorageCourseData: false,
  deleteAsyncStorageCourseData: true,
  trackToPostHogOnLocalhost: false,
  overwriteEventNames: false,
  skipCustomAppsFlyerEvents: false,
  trackingVersion: 19,
  isItaly: false,
  isIndia: false,
  isGermany: false,
  isBrazil: false,
  isAustralia: false,
  newFont: true,
  turnOffEditButton: false,
  showFutureUpdatesMessage: true,
  showAssetLoadingStatusFlashMessage: false,
};

/** Settings without a default. Testers, page parameters, the server and hook code set them. Missing means off. */
interface KeysSetAtRunTime {
  dontUpdateScreen?: boolean;
  goThroughEasyMode?: boolean;
  isInFastTestMode?: boolean;
  inCarousell?: boolean;
  pageListKey?: string;
  permanentAppContainerPage?: string;
  devWidth?: number;
  devHeight?: number;
  origWidth?: number;
  origHeight?: number;
  playthroughTurnedOff?: boolean;
  nextLessonInfoScreen?: unknown;
  disableLogin?: boolean;
  lessonTypesToInclude?: Record<string, boolean>;
  languageKeys?: string[];
  useFeideLogin?: boolean;
  smsIsDefaultLogin?: boolean;
  emailIsDefaultLogin?: boolean;
  useEmojiText?: boolean;
  dontUseGloss?: boolean;
  dontShowSignImages?: boolean;
  rateSetting?: string;
  firebaseCopyEvents?: Record<string, unknown>;
  skipCustomParams?: boolean;
  turnOffAdjust?: boolean;
  signFolderIncrement?: string;
  abArrs?: Record<string, unknown>;
  oldUserDefaults?: Record<string, string>;
}

const defaults = {
  ...screensAndNavigation,
  ...signVideos,
  ...lessons,
  ...finishedScreens,
  ...haptics,
  ...startUpAndSync,
  ...logging,
  ...analytics,
  ...countryFlags,
  ...developers,
  ...otherDefaults,
  ...readByNobody,
  ...getCodeDateSettings(buildSettings.codeDateMs),
};

const layers = { ...defaults, ...sharedSettingsDefaults, ...editionData };

export type Settings = typeof layers & KeysSetAtRunTime;

/** The app's configuration. It can change while the app runs, so read a setting when you need it. */
export const settings: Settings = layers;
if (build.isDev) Object.assign(settings, devParams.settingsOverwrite);
globalThis.settings = settings;
