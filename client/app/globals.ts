import type { ComponentType } from 'react';
import type { assets as Assets } from '@/assets/assets';
import type { Div as DivComponent } from '@/components/generic/Div';
import type { doHaptic as DoHaptic } from '@/components/generic/doHaptic';
import type { setAlertDropup as SetAlertDropup } from '@/components/generic/setAlertDropup';
import type { setFlashMessage as SetFlashMessage } from '@/components/generic/setFlashMessage';
import type { trans2Lines as Trans2Lines } from '@/components/generic/trans2Lines';
import type { getConceptIdNoCaptions as GetConceptIdNoCaptions } from '@/layout/conceptIllustrationParams';
import type { getMultiMatchOptionsLayout as GetMultiMatchOptionsLayout } from '@/layout/multiMatchLayout';
import type { normalizeTextOptionRows as NormalizeTextOptionRows } from '@/layout/normalizeTextOptionRows';
import type { spellKeyParams as SpellKeyParams } from '@/layout/optionParams';
import type {
  estimateGlossOptionSize as EstimateGlossOptionSize,
  estimateTextOptionFitSize as EstimateTextOptionFitSize,
  estimateTextOptionLineSize as EstimateTextOptionLineSize,
} from '@/layout/optionSizes';
import type { taskLayoutParams as TaskLayoutParams } from '@/layout/taskLayoutParams';
import type {
  cw as Cw,
  fs as Fs,
  standardWidth as StandardWidth,
  widthMainLearnContent as WidthMainLearnContent,
} from '@/layout/units';
import type { goFurther as GoFurther } from '@/navFlow/goFurther';
import type { goPage as GoPage } from '@/navFlow/goPage';
import type { logOut as LogOut } from '@/navFlow/logOut';
import type { pageLoader as PageLoader } from '@/pages/pageLoader';
import type { StaticTaskParams } from '@/state/content/contentRecords';
import type { getContentData as GetContentData } from '@/state/content/getContentData';
import type { getCourse as GetCourse } from '@/state/content/getCourse';
import type { getLesson as GetLesson } from '@/state/content/getLesson';
import type { getNextLesson as GetNextLesson } from '@/state/content/getNextLesson';
import type { getIfLooksLikeFingerspelling as GetIfLooksLikeFingerspelling } from '@/state/content/glossRules';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Lesson } from '@/state/content/Lesson';
import type {
  getLU as GetLU,
  getLUFromVideoId as GetLUFromVideoId,
  LuTable,
} from '@/state/content/languageUnits';
import type { ServerPatchFuns } from '@/state/content/serverPatches';
import type { AbParams } from '@/state/core/abParams';
import type { evalsObj as EvalsObj } from '@/state/core/evalsObj';
import type { GState } from '@/state/core/gState';
import type { Listener, notify as Notify } from '@/state/core/notify';
import type { prodWrap as ProdWrap } from '@/state/core/prodWrap';
import type { Settings } from '@/state/core/settings';
import type { Topic } from '@/state/core/topics';
import type { MatchingPracticeMode, PracticeModeParams, TaskParamsContext } from '@/state/learnFlow/types';
import type { getLogStr as GetLogStr } from '@/state/logging/getLogStr';
import type { getLogStrParams as GetLogStrParams } from '@/state/logging/getLogStrParams';
import type { logToServer as LogToServer } from '@/state/logging/logToServer';
import type {
  ErrorReportingLibrary,
  libraryLoadQueue as LibraryLoadQueue,
} from '@/state/logging/reportProblem';
import type { trackObj as TrackObj } from '@/state/logging/trackObj';
import type { getLUH as GetLUH } from '@/state/progress/getLUH';
import type { SecondaryStorage } from '@/state/storage/secondaryStorage';
import type { PersistedVars } from '@/state/storage/setPermVars';
import type { TextPiece } from '@/texts/textSections';
import type {
  applyTransOverwrites as ApplyTransOverwrites,
  getExtraTranslation as GetExtraTranslation,
  trans as Trans,
} from '@/texts/trans';

type TaskFromParams<Value, Result> =
  ((value: Value, lu: LanguageUnit, context: TaskParamsContext) => Result) | undefined;

/**
 * The global entry points of the app: how code reaches what lies above it, and what hook code and the automated
 * players use. Each owner installs its own when its module is loaded. Those with a "?" in their type belong to a part
 * of the app that can be missing in a process without a screen: call them as `globalThis.x?.()`.
 */
declare global {
  var gState: GState;
  var settings: Settings;
  var abParams: AbParams;
  var evalsObj: typeof EvalsObj;
  var eventListeners: Map<Topic, Listener[]>;
  var notify: typeof Notify;
  var prodWrap: typeof ProdWrap;

  /** The error funnel. Takes a label and, as a rule, the caught error. Nobody waits for it. */
  var report: (...args: unknown[]) => Promise<void>;
  /** Notes for developers, which never leave the device. */
  var reportLocal: (...args: unknown[]) => void;

  // The course, for hook code
  var getContentData: typeof GetContentData;
  var getCourse: typeof GetCourse;
  var getLesson: typeof GetLesson;
  var getNextLesson: typeof GetNextLesson;
  var getLU: typeof GetLU;
  var getLUFromVideoId: typeof GetLUFromVideoId;
  var allLUs: LuTable | undefined;
  var lusByVideoId: LuTable;
  var getIfLooksLikeFingerspelling: typeof GetIfLooksLikeFingerspelling;
  var serverPatchFuns: ServerPatchFuns;

  // Handcrafted tasks from their short forms
  var textOptionsTaskFromParams: TaskFromParams<string[], StaticTaskParams>;
  var glossHoleTaskFromParams: TaskFromParams<string, StaticTaskParams>;
  var signSequenceTaskFromParams: TaskFromParams<string[], StaticTaskParams[]>;

  var assets: typeof Assets;
  var trans: typeof Trans;
  var getExtraTranslation: typeof GetExtraTranslation;
  var applyTransOverwrites: typeof ApplyTransOverwrites | undefined;
  /** Hook code reads and sets these to see which texts a box looks up. */
  var activeBoxId: string | undefined;
  var transArrsByBoxId: Record<string, { id: string; moreArgs: unknown[] }[]> | undefined;
  /** Texts that a developer tries out, by id and language. */
  var devTransOverrides: Record<string, Record<string, string>> | undefined;
  var devTransOverridesKey: string | undefined;

  var cw: typeof Cw;
  var fs: typeof Fs;
  var standardWidth: typeof StandardWidth;
  var widthMainLearnContent: typeof WidthMainLearnContent;
  var taskLayoutParams: typeof TaskLayoutParams;
  var spellKeyParams: typeof SpellKeyParams;
  var estimateTextOptionFitSize: typeof EstimateTextOptionFitSize;
  var estimateTextOptionLineSize: typeof EstimateTextOptionLineSize;
  var estimateGlossOptionSize: typeof EstimateGlossOptionSize;
  var getMultiMatchOptionsLayout: typeof GetMultiMatchOptionsLayout;
  var normalizeTextOptionRows: typeof NormalizeTextOptionRows;
  var getConceptIdNoCaptions: typeof GetConceptIdNoCaptions;
  /** The header of the learn screen: one text, or its lines. */
  var getHeaderContent: (() => string | (TextPiece | TextPiece[])[] | undefined) | undefined;
  /** Plans the learn screen for the element on it. */
  var calculateSizeParams: (() => void) | undefined;
  /** Usable height of the screen as measured in this run. */
  var heightAndroidSafe: number | undefined;
  var devFontScaleMultiplier: number | undefined;

  // The UI kit
  var Div: typeof DivComponent;
  var doHaptic: typeof DoHaptic | undefined;
  var setFlashMessage: typeof SetFlashMessage;
  /** Every text given to `setFlashMessage` in this run. */
  var flashMessageLog: (string | null | undefined)[] | undefined;
  var setAlertDropup: typeof SetAlertDropup;
  var trans2Lines: typeof Trans2Lines;
  /** The automated players set it for good. */
  var turnOffHaptics: boolean | undefined;
  var divIdHoverLogEnabled: boolean | undefined;
  /** Offers developers the identifier of the element that they pressed. */
  var devDivCopyHelper: ((divId: string, divIdExtra: string | undefined, event: unknown) => void) | undefined;

  // What a lesson draws, for previews of it
  var HeaderOfLearnContent: ComponentType | undefined;
  var MainLearnContent: ComponentType | undefined;
  var Box:
    | ComponentType<{ languageUnit: LanguageUnit; width: number; showCaption?: boolean; marginTop?: number }>
    | undefined;

  /** Asks in the background whether there is an account for the address. */
  var searchForUser: ((email: string) => void) | undefined;

  // Pages and start-up
  var goPage: typeof GoPage | undefined;
  var goFurther: typeof GoFurther | undefined;
  var goToNextPageOrLesson: typeof GoFurther | undefined;
  /** The group of the named page, or of the active one. */
  var getPageGroup: ((page?: string) => string | undefined) | undefined;
  var categoryByPageObj: Record<string, string> | undefined;
  var pageLoader: typeof PageLoader | undefined;
  /** Builds the shown page anew. */
  var forceUpdateDevPurposes: (() => void) | undefined;
  var logOut: typeof LogOut | undefined;
  var enterLesson: ((lesson: Lesson) => void) | undefined;
  /** Preloads the signs of the next lessons in the background. */
  var luAssetLoader_homePage: (() => void) | undefined;
  var fetchCollectionsForUser: (() => void) | undefined;

  // Learning
  /** Records the answer to the active task. */
  var respondToTask: (() => void) | undefined;
  /** Records the end of the running practice session. */
  var registerFinishRepSession: (() => void) | undefined;
  var getParamsRepetitionModes: (() => Record<MatchingPracticeMode, PracticeModeParams>) | undefined;

  // Reminders
  var setNotificationsMaybe: ((reason: string) => void) | undefined;
  var sendLiveActivityKeysMaybe: (() => void) | undefined;
  /** Records a short developer message on the statistics object. */
  var logUserObjMessage: ((text: string, error?: unknown) => void) | undefined;

  // Product analytics
  var initPostHogApp: (() => void) | undefined;
  var getIfEventIsOn: ((eventName: string) => boolean) | undefined;
  var addParamsForEvent:
    | ((params: Record<string, unknown>, isPageVisitEvent: boolean) => Record<string, unknown>)
    | undefined;
  var logEventPostHog: ((eventName: string, params?: Record<string, unknown>) => void) | undefined;
  var trackPageVisit: ((page: string) => void) | undefined;
  var trackAppLaunch: ((startedAtMs: number) => void) | undefined;
  var logAppBeingOpened: (() => void) | undefined;
  var logAppBeingClosed: (() => void) | undefined;
  var logActivityLeave: ((reason: string) => void) | undefined;
  var logAppOpen_statsObj: (() => void) | undefined;
  var logFirstOpenOfTheDayMaybe: (() => void) | undefined;
  var logAppOpen_userDayObjServer: ((when: Date) => void) | undefined;
  var doMobileAnalyticsStuff: (() => void) | undefined;
  var identifyUser: (() => void) | undefined;
  var logAuthentication: (() => void) | undefined;
  var extraReportingLessonError: ((problem: { error: unknown; errorInfo: unknown }) => void) | undefined;
  var getDiagnosticParams: (() => Record<string, unknown>) | undefined;

  // Developers
  /** True or false decides who is a developer, whatever the tests say. */
  var devUserOverride: unknown;
  var getIfDevUser: (() => boolean) | undefined;
  var getIfVimmo: (() => boolean) | undefined;
  // The device, for hook code
  var isAndroid: boolean;
  var isIos: boolean;
  var isPhone: boolean;
  var isPad: boolean;
  var isDesktop: boolean;

  /** Starts the random-click player. */
  var algo: (() => void) | undefined;
  var hardResetAlgo: (() => Promise<void>) | undefined;
  var devScreenCycleActive: boolean | undefined;
  var devScreenCycleRequested: boolean | undefined;

  // Logging
  var trackObj: typeof TrackObj;
  var getLogStr: typeof GetLogStr;
  var getLogStrParams: typeof GetLogStrParams;
  var logToServer: typeof LogToServer;
  var libraryLoadQueue: typeof LibraryLoadQueue;
  /** The error-reporting service, once it has started. */
  var sentryLibrary: ErrorReportingLibrary | undefined;
  /** What `consoleLog` wrote. */
  var logConsole: string[] | undefined;
  /** The arguments of reports that automated testers look at. */
  var fastTestReports: unknown[][] | undefined;

  // Storage
  var stateVarsAsyncStorage: PersistedVars | undefined;
  var secondaryStorage: SecondaryStorage;
  var saveUserObjectsToAsyncStorageInABit: ((now?: boolean) => void) | undefined;
  var saveStatsObjInABit: ((ms?: number) => void) | undefined;
  var getLUH: typeof GetLUH;
  /** A developer sets one of these by hand. */
  var pretendLoggedIn: boolean | undefined;
  var pretendNotLoggedIn: boolean | undefined;
  /** Makes room on a device that is nearly full. */
  var deleteAssetsMaybe: (() => Promise<void>) | undefined;
  var getFirstDeleteAssetsMaybeCallMs: (() => number | null) | undefined;
  /** Counts the streak again when something it depends on has changed. */
  var considerCalculatingStreakStuff: (() => void) | undefined;

  // Experiments
  var abStuffInited: boolean | undefined;
  /** The experiments from which the learner was excluded at the latest draw. */
  var excludedAb: string[] | undefined;
  var getNumberOfLessonsCompleted: ((withoutOnboardingLesson?: boolean) => number) | undefined;
  var moveModulesWithActivityToStart: (() => void) | undefined;

  /** A web developer sets this to false by hand to leave the local server. */
  var isLocalServerOn: boolean | undefined;

  // What error reports carry
  var notify1: Topic | undefined;
  var notify2: Topic | undefined;
  var notify3: Topic | undefined;
  var notify4: Topic | undefined;
  var notify5: Topic | undefined;
  var lastProdWrap: string | undefined;
  /** Short codes that long routines set to the last checkpoint they passed. */
  var s: string | undefined;
  var sa: string | undefined;
}

// Until the error funnel is installed, and in tools that have none, failures go to the console.
globalThis.report ??= async (...args) => console.error(...args);
globalThis.reportLocal ??= (...args) => console.warn(...args);
