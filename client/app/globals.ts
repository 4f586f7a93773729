import type { ComponentType } from 'react';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Topic } from '@/state/core/topics';
import type { TextPiece } from '@/texts/textSections';

/**
 * The global entry points of the app. A thing stands here for one of two reasons: hook code, the bots or a
 * developer's console reach it by its name, or code calls what lies above it (the state calls a page, say). Everything
 * else is imported.
 *
 * Each owner installs its own when its module is loaded. What can be undefined belongs to a part of the app that can be
 * missing in a process without a screen: call it as `globalThis.x?.()`.
 */
declare global {
  // The app's state, and how it changes
  var gState: import('@/state/core/gState').GState;
  var settings: import('@/state/core/settings').Settings;
  var abParams: import('@/state/core/abParams').AbParams;
  var notify: typeof import('@/state/core/notify').notify;
  var eventListeners: Map<Topic, import('@/state/core/notify').Listener[]>;
  var evalsObj: typeof import('@/state/core/evalsObj').evalsObj;
  var prodWrap: typeof import('@/state/core/prodWrap').prodWrap;

  // Errors and logs
  /** The error funnel. Takes a label and, as a rule, the caught error. Nobody waits for it. */
  var report: (...args: unknown[]) => Promise<void>;
  /** Notes for developers, which never leave the device. */
  var reportLocal: (...args: unknown[]) => void;
  // For hook code
  var logToServer: typeof import('@/state/logging/logToServer').logToServer;
  var logUserObjMessage: typeof import('@/state/notifications/logUserObjMessage').logUserObjMessage;
  var trackObj: typeof import('@/state/logging/trackObj').trackObj;
  var getLogStr: typeof import('@/state/logging/getLogStr').getLogStr;
  var getLogStrParams: typeof import('@/state/logging/getLogStrParams').getLogStrParams;
  /** The error-reporting service, once it has started. */
  var sentryLibrary: import('@/state/logging/reportProblem').ErrorReportingLibrary | undefined;
  /** What `consoleLog` wrote. */
  var logConsole: string[] | undefined;
  /** The arguments of reports that automated testers look at. */
  var fastTestReports: unknown[][] | undefined;

  // What error reports carry
  /** The latest topics, the newest first. */
  var notify1: Topic | undefined;
  var notify2: Topic | undefined;
  var notify3: Topic | undefined;
  var notify4: Topic | undefined;
  var notify5: Topic | undefined;
  /** The label of the latest guarded step. */
  var lastProdWrap: string | undefined;
  /** Short codes that long routines set to the last checkpoint they passed. */
  var s: string | undefined;
  var sa: string | undefined;

  // Storage and progress
  var stateVarsAsyncStorage: import('@/state/storage/setPermVars').PersistedVars | undefined;
  var secondaryStorage: import('@/state/storage/secondaryStorage').SecondaryStorage;
  var getLUH: typeof import('@/state/progress/getLUH').getLUH;

  // Experiments
  var abStuffInited: boolean | undefined;
  /** The experiments from which the learner was excluded at the latest draw. */
  var excludedAb: string[] | undefined;

  // The course
  var getContentData: typeof import('./state/content/data/getContentData').getContentData;
  var getCourse: typeof import('@/state/content/getCourse').getCourse;
  var getLesson: typeof import('@/state/content/getLesson').getLesson;
  var getNextLesson: typeof import('@/state/content/getNextLesson').getNextLesson;
  var getLU: typeof import('@/state/content/languageUnits').getLU;
  var getLUFromVideoId: typeof import('@/state/content/languageUnits').getLUFromVideoId;
  var allLUs: import('@/state/content/languageUnits').LuTable | undefined;
  var lusByVideoId: import('@/state/content/languageUnits').LuTable;
  var getIfLooksLikeFingerspelling: typeof import('@/state/content/glossRules').getIfLooksLikeFingerspelling;
  var serverPatchFuns: import('./state/content/data/serverPatches').ServerPatchFuns;

  // Texts
  var trans: typeof import('@/texts/trans').trans;
  var getExtraTranslation: typeof import('@/texts/trans').getExtraTranslation;
  var applyTransOverwrites: typeof import('@/texts/trans').applyTransOverwrites | undefined;
  /** Texts that a developer tries out, by id and language. */
  var devTransOverrides: Record<string, Record<string, string>> | undefined;
  var devTransOverridesKey: string | undefined;

  // Sizes
  var cw: typeof import('@/layout/units').cw;
  var fs: typeof import('@/layout/units').fs;
  var standardWidth: typeof import('@/layout/units').standardWidth;
  var widthMainLearnContent: typeof import('@/layout/units').widthMainLearnContent;
  /** Usable height of the screen as measured in this run. */
  var heightAndroidSafe: number | undefined;
  var devFontScaleMultiplier: number | undefined;
  /** Plans the learn screen for the element on it. */
  var calculateSizeParams: (() => void) | undefined;
  /** The header of the learn screen: one text, or its lines. */
  var getHeaderContent: (() => (TextPiece | TextPiece[])[] | undefined) | undefined;

  // The UI kit
  var assets: typeof import('@/assets/assets').assets;
  // These two come with the pages that show them
  var getCollectionIcon: typeof import('@/assets/getCollectionIcon').getCollectionIcon;
  var collectionIcons: Record<string, import('@/assets/collectionIcons').PictureSource>;
  var Div: typeof import('@/components/generic/Div').Div;
  var trans2Lines: typeof import('./components/generic/text/trans2Lines').trans2Lines;
  /** The bots set it for good. */
  var turnOffHaptics: boolean | undefined;
  var setAlertDropup: typeof import('./components/generic/overlay/setAlertDropup').setAlertDropup;
  var backOutOfPopup: (() => boolean) | undefined;
  var setFlashMessage: typeof import('./state/core/setFlashMessage').setFlashMessage;
  /** Every text given to `setFlashMessage` in this run. */
  var flashMessageLog: (string | null | undefined)[] | undefined;
  // What a lesson draws, for previews of it
  var HeaderOfLearnContent: ComponentType | undefined;
  var MainLearnContent: ComponentType | undefined;
  var Box: typeof import('@/components/signBox/Box').Box | undefined;

  // Pages, start-up and log-in
  var goPage: typeof import('@/navFlow/goPage').goPage | undefined;
  var goFurther: typeof import('@/navFlow/goFurther').goFurther | undefined;
  var goToNextPageOrLesson: typeof import('@/navFlow/goFurther').goFurther | undefined;
  var logOut: typeof import('./navFlow/account/logOut').logOut | undefined;
  var pageLoader: typeof import('@/pages/pageLoader').pageLoader | undefined;
  /** The group of the named page, or of the active one. */
  var getPageGroup: ((page?: string) => string | undefined) | undefined;
  /** The latest link that reached the app, from its path on. */
  var getPath_native: (() => string) | undefined;

  // Lessons, practice and streaks
  var enterLesson: typeof import('@/navFlow/enterLesson').enterLesson | undefined;
  /** Rates the flash card on screen. */
  var chooseFlashcardOption:
    | typeof import('@/state/repetition/respondToFlashCard').chooseFlashcardOption
    | undefined;
  /** Says something in the system's own dialog. */
  var alertMaybe: ((text: string) => Promise<void>) | undefined;
  /** Records the answer to the active task. */
  var respondToTask: (() => void) | undefined;
  var leaveActiveTask: (() => void) | undefined;
  /** Records the end of the active lesson, once for each entry. */
  var registerFinishActiveLesson: (() => void) | undefined;
  /** Show the pages that follow a lesson or a practice session. */
  var sendPlaceFinishedLesson: (() => void) | undefined;
  var sendPlaceFinishedRepetition: (() => void) | undefined;
  /** How the latest lesson was planned, for developers. */
  var lessonVarObj: import('@/state/learnFlow/pathGeneration/LessonVarObj').LessonVarObj | undefined;
  var getGlossAltsStrSet: (() => Set<string>) | undefined;
  var taskTypesWhetherHardToGuess:
    | typeof import('@/state/learnFlow/taskGeneration/taskTypeTables').taskTypesWhetherHardToGuess
    | undefined;
  /** Scrolls the course map anywhere, while there is one. */
  var homePageScrollToRandom: (() => void) | undefined;

  // Steps of a lesson, which the bots take too
  var pressContinueInChat:
    | typeof import('./lessonActions/pressContinueInChat').pressContinueInChat
    | undefined;
  var pressContinueInConversation:
    | typeof import('./lessonActions/pressContinueInConversation').pressContinueInConversation
    | undefined;
  var leaveActiveInstructionOrInfoScreen:
    | typeof import('./lessonActions/leaveActiveInstructionOrInfoScreen').leaveActiveInstructionOrInfoScreen
    | undefined;
  var registerSignInConversationAsSeen:
    | typeof import('./lessonActions/registerSignInConversationAsSeen').registerSignInConversationAsSeen
    | undefined;
  var completeInstruction:
    | typeof import('./lessonActions/completeInstruction').completeInstruction
    | undefined;
  var completeLessonInfoScreen:
    | typeof import('./lessonActions/completeLessonInfoScreen').completeLessonInfoScreen
    | undefined;
  var pickOptionInChat: typeof import('./lessonActions/pickOptionInChat').pickOptionInChat | undefined;
  var pickOptionInConversation:
    | typeof import('./lessonActions/pickOptionInConversation').pickOptionInConversation
    | undefined;

  // Reminders
  var setNotifications: (() => void) | undefined;
  var getIfTimeForNilaNotificationsPage_native: (() => boolean) | undefined;
  var setNotificationsMaybe: ((reason: string) => void) | undefined;
  var userSaidYesToNotifications: (() => void) | undefined;
  var userSaidNotNowToNotifications: (() => void) | undefined;
  /** Notes how far something got, in the learner's statistics. */
  var logCheckpoint: ((name: string, value: unknown) => void) | undefined;

  // Product analytics
  /** The client of the analytics service, once it has started. */
  var PostHog: import('@/state/analytics/AnalyticsClient').AnalyticsClient | undefined;
  var logAppOpen_statsObj: (() => void) | undefined;

  // Sharing, rating, feedback
  var shareApp: typeof import('@/components/feedback/shareApp').shareApp | undefined;
  var rateApp: typeof import('@/components/feedback/rateApp').rateApp | undefined;

  // The device, for hook code
  var isAndroid: boolean;
  var isIos: boolean;
  var isPhone: boolean;
  var isPad: boolean;
  var isDesktop: boolean;

  // Switches and helpers that developers and hook code set by hand
  /** Shows a sign that was pressed in the developers' lists. */
  var openLuPopup: ((lu: LanguageUnit | undefined, videoId: string | undefined) => void) | undefined;
  /** How recordings are cut, by video id: `{ 'offTop (sizing-param)': 5 }`. They win over the course. */
  var sizingVideoId: Record<string, Record<string, unknown>> | undefined;
  var sizingDefault: typeof sizingVideoId;
  /** Hook code reads and sets these to see which texts a box looks up. */
  var activeBoxId: string | undefined;
  var transArrsByBoxId: Record<string, { id: string; moreArgs: unknown[] }[]> | undefined;
  var categoryByPageObj: Record<string, string> | undefined;
  var diagnosticParams: boolean | undefined;
  var alwaysAddAbParams: boolean | undefined;
  var logTimeSinceAppOpen: boolean | undefined;
  var logRamStuff: boolean | undefined;
  var analyticsTestingEnabled: boolean | undefined;
  var devThingieTextHidden: boolean | undefined;
  /** Hides the panel and the label that opens it. */
  var noHomeDevPanel: unknown;
  /** Every sign box tells where its video comes from. */
  var devBoxLayer: boolean | undefined;
  /** True or false decides who is a developer, whatever the tests say. */
  var devUserOverride: unknown;
  var pretendLoggedIn: boolean | undefined;
  var pretendNotLoggedIn: boolean | undefined;
  /** Show when downloads of signs begin, and when they end or a sign does not play. */
  var loadUpdates: boolean | undefined;
  /** False leaves the local server of a web developer. */
  var isLocalServerOn: boolean | undefined;
  var divIdHoverLogEnabled: boolean | undefined;
  /** Tells with every thing that a lesson shows which of its pictures and videos are on the device. */
  var devAssetFlashMessages: boolean | undefined;

  // Tools of developers
  /** Builds the shown page anew. */
  var forceUpdateDevPurposes: (() => void) | undefined;
  /** Runs a developer's command that was typed into the dictionary. */
  var doExtraStuffForDictionary: ((query: string) => void) | undefined;
  /** Offers developers the identifier of the element that they pressed. */
  var devDivCopyHelper: ((divId: string, divIdExtra: string | undefined, event: unknown) => void) | undefined;
  var getLoadingStatusStrForThing:
    | typeof import('@/playthrough/getLoadingStatusStrForThing').getLoadingStatusStrForThing
    | undefined;
  var getDevSignPress: typeof import('@/pages/dev/popup/getDevSignPress').getDevSignPress | undefined;
  /** The latest topics of the developers' own bell, the newest first. */
  var devNotify1: string | undefined;
  var devNotify2: string | undefined;
  var devNotify3: string | undefined;
  var devNotify4: string | undefined;
  var devNotify5: string | undefined;
  /** The preview of a task starts again where a lesson would end. */
  var __devLessonPreviewActive_v1: boolean | undefined;
  var __devLessonPreviewRestart_v1: (() => void) | undefined;
  /** Sets the view up again that developers look at. */
  var runDevPageSetup: (() => void) | undefined;
  /** Starts the random-click bot. */
  var algo: (() => void) | undefined;
  var hardReset: (() => Promise<void>) | undefined;
  var hardResetAlgo: (() => Promise<void>) | undefined;
  /** Starts the random-click bot on the welcome page. */
  var welcomeAlgo: (() => void) | undefined;
  var welcomePageAlgo: (() => void) | undefined;
  var onboardingAlgo: (() => void) | undefined;
  /** One step of that player. */
  var pickClickable: (() => Promise<void>) | undefined;
  /** Fetches the code of the developers' tools: the bots are there then. */
  var loadDevTools: typeof import('@/pages/devAccess/loadDevTools').loadDevTools;
  // The bots that press what a person would press
  var autoplay: typeof import('@/playthrough/autoplay/autoplay').autoplay | undefined;
  var playLessonsLoop: typeof import('@/playthrough/autoplay/playLessonsLoop').playLessonsLoop | undefined;
  var grandTour: typeof import('@/playthrough/grandTour/grandTour').grandTour | undefined;
  var grandTourNoOnbAuthScreens: (() => Promise<void>) | undefined;
  var grandTourStep: typeof import('@/playthrough/grandTour/grandTour').grandTourStep | undefined;
  var GRAND_TOUR_ELEMENT_LABELS: readonly string[] | undefined;
  /** Shows every view of the app for so long. */
  var launchScreenCycleAutoPlay: ((msPerView: number) => Promise<void>) | undefined;
  // For the console: do one step of the open lesson, all but the last, or all
  var taskBunny: (() => Promise<void>) | undefined;
  var lessonBunny: (() => Promise<void>) | undefined;
  var lessonBunnyWholeThing: (() => Promise<void>) | undefined;
  /** For the word-ordering exercise: puts an answer there, and then shows how it is corrected. */
  var testWrongAnswer: ((labels?: string[]) => void) | undefined;
  var testCorrection: ((labels?: string[]) => void) | undefined;

  // What the developers' panel switches and remembers
  var divIdCopyMode: import('@/state/devUser/divIdCopyMode').DivIdCopyMode | undefined;
  var dState: import('@/state/devUser/dState').DevState | undefined;
  /** The developer variables as they are stored. */
  var devStateVarsAsyncStorage: Record<string, unknown> | undefined;
  /** Shows every view of the app, one after the other. */
  var devScreenCycleActive: boolean | undefined;
  /** The view with which it begins. */
  var devScreenCycleRequested: string | undefined;
  var DevScreenCycleOverlay: ComponentType | undefined;
  /** The labels that the pages of a play-through have offered to press, by page. */
  var clickablesByPage: Record<string, Record<string, ''>> | undefined;
  /** How wide texts came out, over how wide they were thought to be. */
  var widthToEstimate: number[] | undefined;
  /** The date of the code was told once in this run. */
  var hasAlertedCodeDate: boolean | undefined;
  var getLogStrParamsPrintout: (() => string) | undefined;
  var goToNextPageTesting: (() => void) | undefined;
}

// Until the error funnel is installed, and in tools that have none, failures go to the console.
globalThis.report ??= async (...args) => console.error(...args);
globalThis.reportLocal ??= (...args) => console.warn(...args);
