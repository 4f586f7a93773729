import { build } from '@/platform/device/build';
import { downloadableAssetTypes, preloadableAssetTypes } from '@/state/core/signAssetTypes';
import { devParams } from './devParams';
import { StoredForGood, StoredUntilLogOut } from './storedFields';

export type { OnboardingStatus } from './storedFields';

function emptyMapPerKey<Key extends string, Value>(keys: readonly Key[]): Record<Key, Record<string, Value>> {
  return Object.fromEntries(keys.map((key) => [key, {}])) as Record<Key, Record<string, Value>>;
}

/** Fields of the signed-in user and the session. A log-out resets them. */
export class ResetOnLogout extends StoredUntilLogOut {
  // Presses and clicks
  clickables: Record<string, (() => void) | undefined> = {};
  clickableMeta: Record<string, { staticComp: string; dynoComp?: string }> = {};
  buttonPressHistory: string[] = [];
  lastButtonPressId: string | null = null;
  lastButtonPressType: string | null = null;
  lastButtonPressPage: string | null = null;
  lastButtonPressPageCount = 0;
  secondLastButtonPressId: string | null = null;
  thirdLastButtonPressId: string | null = null;
  thingJustClicked: unknown = null;

  // Logs and diagnostics
  debugLog: { ms: number; label?: string; content: unknown }[] = [];
  reportLog: { args: unknown[]; page: string | null }[] | null = null;
  localLog: Record<string, unknown> = {};
  stackLog: string[] = [];
  loggingLog: unknown[] = [];
  pageVisitLogHistory: unknown[] = [];
  learnEventsParamsArr: unknown[] = [];
  isInFastTestMode = false;
  hasVisitedDevPage = false;
  playthroughMode: string | null = null;
  devOverviewActive: boolean | null = null;
  contentTestIndex: number | null = null;
  contentTestArr: unknown[] | null = null;

  // Flow plans and opening page
  activeFlowPlan: App.FlowPlan | null = null;
  nonActiveFlowPlans: App.FlowPlan[] | null = null;
  flowPlanType: string | null = null;
  onPressExitIcon: (() => void) | null = null;
  pageToGoToWhenInited = '';
  savedSlug = '';
  goToOpeningPageFunctionWasCalled: boolean | null = null;
  clickedToEnterRepetition = false;

  // Onboarding and welcome page
  activeQuestionaireStep: App.QuestionaireStep | null = null;
  isInOnboarding = false;
  /** Set once the user pressed "Register" on the log-in page. */
  isRegistering = false;
  lastOnboardingAction: string | null = null;
  whatWasClickedOnOnboardingLessonPopup: string | null = null;
  reasonsForLearning: unknown = null;

  // Overlays
  dropupContent: App.DropupContent | null = null;
  /** Which overlay host shows drop-ups and pop-ups; "global" is the one at the root. */
  overlayHostId = 'global';
  popupBoxObj: App.PopupBoxObj | null = null;
  popupLU: App.LanguageUnit | null = null;
  /** A developer's preview. While it is open, nothing that is shown or answered counts. */
  popupLearnContent: App.PopupLearnContent | null = null;
  secondaryPopupLU: App.LanguageUnit | null = null;
  modalOptionObj: App.ModalOptionsObj | null = null;

  // Collections, browse page and search
  browsePageTab: 'Public' | 'My collections' | 'Favourites' | null = null;
  activeCollection: App.Collection | null = null;
  activeCollectionSign: App.LanguageUnit | null = null;
  activeCollectionState: 'LIST-VIEW' | 'SIGN-VIEW' | 'INTRO-DROP-UP' | 'DROP-UP-OPEN' | null = null;
  activeCollectionLastDirection: 'next' | 'prev' | null = null;
  collectionHasBeenDropUpClosedByCollectionId: Record<string, boolean> = {};
  subscribedCollectionSlugs: string[] = [];
  collectionsHaveBeenFetched: boolean | null = null;
  collectionsAreFetching = false;
  myCollections = new Map<string, App.Collection>();
  subscribedCollections = new Map<string, App.Collection>();
  fetchedCollections = new Map<string, App.Collection>();
  searchFieldValue: string | null = null;
  activeSignResults: Set<App.LanguageUnit> | null = null;
  activeCollectionResults: Set<App.Collection> | null = null;
  activeUserCollectionResults: Set<App.Collection> | null = null;
  activeSearchFieldSign: App.LanguageUnit | null = null;
  /** The dictionary search to restore when the learner comes back from one of its results. */
  searchToComeBackTo: string | null = null;
  collectionSetForSearch: Set<App.Collection> | null = null;
  signSetForSearch: Set<App.LanguageUnit> | null = null;
  signResultsByQuery = new Map<string, Set<App.LanguageUnit>>();
  collectionResultsByQuery = new Map<string, Set<App.Collection>>();

  // Active lesson and learn flow
  /** Each random choice of the lesson uses this seed and the counter, then increments the counter. */
  lessonSeed = '';
  lessonSeedCounter = 0;
  activeLesson: App.Lesson | null = null;
  activeLessonHistory: App.LessonHistory | null = null;
  activeFlowState: App.FlowStateLesson | null = null;
  activeModule: App.Module | null = null;
  lastActiveModule: App.Module | null = null;
  lessonUserStartedEntering: App.Lesson | null = null;
  lessonIsBeingEntered: boolean | null = null;
  foundEnteredLessonToBeFinished: boolean | null = null;
  nextThingToShow: App.LearnThing | null = null;
  lastThingShown: App.LearnThing | App.ChatStep | App.ConversationStep | string | null = null;
  /** The steps shown together with `lastThingShown`. */
  lastFlowShown: App.ChatStep[] | App.ConversationStep[] | undefined | null = null;
  showAnswerResponseBox: boolean | null = null;
  /** The sign that is being taught. */
  activeInstruction: App.LanguageUnit | null = null;
  activeTask: App.Task | null = null;
  activeFlowScreen: App.FlowScreen | null = null;
  activeLessonInfoScreen: App.LessonInfoScreen | null = null;
  /** From 0 to 100. */
  progressPercentage: number | null = null;
  lessonFlowStepsAheadNumberEstimate: number | null = null;
  showLessonAsFinished: boolean | null = null;
  lessonWasJustFinished: boolean | null = null;
  activeFullConvoVidUrl: string | null = null;
  activeAchievement: unknown = null;
  isInNormalLesson = false;
  isInStaticLesson = false;
  isInConversationLesson = false;
  isInChatLesson = false;
  speedButtonIsSelected = false;
  captionButtonIsSelected = true;
  congratularyStrLog: Set<string> = new Set();
  pepTalkStrLog: Set<string> = new Set();
  contentErrorsByLessonId: Record<string, string[]> = {};
  messagesNonReadyLessons: Record<string, string> = {};
  missingLUs: Set<string> = new Set();
  imageTaskGroups: Record<string, Set<App.LanguageUnit>> | null = null;
  matchTaskGroups: Record<string, Set<App.LanguageUnit>> | null = null;
  LUsRepeatedDuringSession: App.LanguageUnit[] = [];
  tasksRespondedToInSession: App.Task[] = [];
  sizeParams: App.SizeParams | null = null;

  // Conversation and chat lessons
  activeConversationSteps: App.ConversationStep[] | null = null;
  activeConversationStep: App.ConversationStep | null = null;
  leftRecentlyAnsweredTaskInConversation: boolean | null = null;
  activeChatSteps: App.ChatStep[] | null = null;
  activeChatStep: App.ChatStep | null = null;
  chatStepIsNotFinished: boolean | null = null;

  // Practice and flash cards
  isDoingTaskRepetition = false;
  isDoingFlashcardRepetition = false;
  isDoingSingleTaskRepetition = false;
  activeFlashcard: App.LanguageUnit | null = null;
  flashcardAnswerIsBeingShown: boolean | null = null;
  selectedFlashcardRating: App.SelfRating | null = null;
  lastFlashcardRating: App.SelfRating | null = null;
  activeRepSession: App.RepSession | null = null;
  lastRepSession: App.RepSession | null = null;
  activeRepFlowState: App.FlowStateQuiz | App.FlowStateFlashCards | null = null;
  activeRepetitionCollection: App.Collection | null = null;
  repetitionVars: App.RepetitionVars | null = null;

  // Learn steps and analytics counters
  activeLearningActivity: Record<string, unknown> | null = null;
  activeLearnStepId: string | null = null;
  learnStepSequenceNumber = 0;
  learnStepStartedAt: Date | null = null;
  whenShownLastLearnThing: Date | null = null;
  lessonCompletionsCountSinceOpen = 0;
  lessonLeaveCountSinceOpen = 0;
  redoneLessonsCountSinceOpen = 0;
  didLessonFirstTimeCountSinceOpen = 0;
  enteredLessonCountSinceOpen = 0;
  activityMsObj: Record<string, number> = {};
  trackingObjLocal: Record<string, unknown> = {};
  lastMilestones: Record<string, unknown> = {};
  adjustId: string | null = null;
  cachedUserParams: Record<string, unknown> | null = null;

  // Streaks and completions
  recalculateStreakOnLessonComplete: boolean | null = null;
  recalculateStreakMs: number | null = null;
  daysAgoActiveObj: Record<number, true> | null = null;
  streaks: App.StreakRecord[] | null = null;
  streakArr: App.DayEntry[] | null = null;
  streakArrFullHistory: App.DayEntry[] | null = null;
  streakCount: number | null = null;
  streakCountRecord: number | null = null;
  streakWillExtendOnCompletion: boolean | null = null;
  streakCountOnEnter: number | null = null;
  streakWasJustExtended: boolean | null = null;
  lastCompletedLesson: App.Lesson | null = null;
  lastCompletedRepCompletion: App.RepSessionCompletion | null = null;

  // Sign videos on screen, by video id
  signStates: Record<string, App.SignState> = {};

  // Progress objects and their sync
  lessonHistoriesByLessonId: Record<string, App.LessonHistory> = {};
  languageUnitHistoryObjects: App.LanguageUnitHistory[] = [];
  languageUnitHistoriesByLuId: Record<string, App.LanguageUnitHistory> = {};
  statsObject: App.Stats | null = null;
  appInstance: App.AppInstance | null = null;
  /** Unsynced progress: the latest change, by the id of the object. */
  objectsToBePushedToServer: Record<string, object> = {};
  userObjectsHaveBeenFetched: boolean | null = null;
  waitingForUpdatedObjectsFromServer: boolean | null = null;
  fetchingPostponedDueToBadConnection: boolean | null = null;
  serverStatsObj: unknown = null;
  localObjWasBehind: boolean | null = null;
  serverObjWasBehind: boolean | null = null;
  serverObjCallSucceeded: boolean | null = null;
  currentAppInstance: App.AppInstance | null = null;
  instanceObjectsByUserId: Record<string, unknown> | null = null;
  lastObjectFetchFailed: boolean | null = null;
  gotNetworkErrorOnLastObjectFetch: boolean | null = null;

  // Account, user info and log-in
  authenticatedUserWasInited = false;
  phoneNumberGivenInAuthFlow: string | null = null;
  isWaitingForAuthCodeResponse: boolean | null = null;
  /** Account look-ups during log-in, by e-mail address in lower case. */
  userSearches = {
    ...emptyMapPerKey<'onResolve' | 'found' | 'notFound' | 'failed' | 'initiated', boolean>([
      'onResolve',
      'found',
      'notFound',
      'failed',
      'initiated',
    ]),
    listener: {} as Record<string, (() => void) | undefined>,
  };
  sendNotifications: unknown = null;
  sendEmails: unknown = null;
  registeredAt: Date | number | string | null = null;
  userId: string | null = null;
  userSlug: string | null = null;
  nameOfUser: string | null = null;
  userEmail: string | null = null;
  userPhoneNumber: string | null = null;
  passwordExists: boolean | null = null;
  accountType: string | null = null;

  // Classrooms
  hasOneOrMoreClassrooms: boolean | null = null;
  isClassroomStudent: boolean | null = null;
  teacherClassroomsById: Record<string, unknown> | null = null;
  haveFetchedTeacherClassrooms: boolean | null = null;
  classroomUserJustJoined: unknown = null;
  classroomBeingCreated: unknown = null;
  joinClassroomInviteCode = '';

  // Form fields
  activeInputFields: App.InputFieldObj[] | null = null;
  activeCheckboxes: Record<string, unknown> | null = null;
  searchField: App.InputFieldObj | null = null;
}

/** Fields that outlive a log-out: content, page history, asset caches and a few ids. */
export class DontResetOnLogout extends StoredForGood {
  // Content
  contentData: App.ContentData | null = null;
  msUpdate: number | null = null;
  contentDataQueryIsDone: boolean | null = null;
  course: App.Course | null = null;

  // Flash message
  flashMessage: string | null = null;
  flashMessageIsGreen: boolean | null = null;
  flashMessageIsBlue: boolean | null = null;

  // Pages and session
  activePage = '';
  /** Number of page changes in this session. A delayed step that belongs to a page stops when this has changed. */
  pageCountInSession = 0;
  pageVisitCount = 0;
  /** The pages of this session. Only `pageHistory` gets shorter when the user goes back. */
  pageHistory: string[] = [];
  pageHistoryReal: string[] = [];
  pageHistoryMs: number[] = [];
  mainPath: string | null = null;
  splashScreenWasHidden = false;
  keyboardHasBeenOpenedInSession = false;
  lastPageOnbFun: string | null = null;

  // Sign asset downloads, preloads and caches
  lessonsWhereAssetLoadingIsFinished = emptyMapPerKey<(typeof downloadableAssetTypes)[number], boolean>(
    downloadableAssetTypes,
  );
  preloadedLuAssets = emptyMapPerKey<(typeof preloadableAssetTypes)[number], unknown>(preloadableAssetTypes);
  imageObjectsOfPreloadedLuAssets = emptyMapPerKey<(typeof preloadableAssetTypes)[number], unknown>(
    preloadableAssetTypes,
  );
  lessonsWhereAllLuAssetsAreDownloaded: Record<string, boolean> = {};
  lusWithDownloadedJPGs: App.LanguageUnit[] = [];
  lusWithDownloadedMP4s: App.LanguageUnit[] = [];
  preloadedAssetsById: Record<string, unknown> = {};
  imageObjectsOfPreloadedAssets: Record<string, unknown> = {};
  videosToPreload: string[] = [];
  signDivache: Record<string, unknown> = {};
  signVideoCache: Record<string, unknown> = {};
  luIllustrationCache: Record<string, unknown> = {};

  // Identities and classroom invitation
  segmentId: string | null = null;
  anonymiousId: string | null = null;
  joinClassroomData: unknown = null;
}

/** Fields without an initial value. Their owners add them once they are known. A log-out leaves them. */
export interface FieldsAddedAtRunTime {
  activePageParams?: Record<string, string>;
  activePageSettings?: App.PageSettings;
  firstPageParam?: string;
  secondPageParam?: string;
  loadingIconIsActive?: boolean;
  keyboardHeight?: number;
  keyboardIsOpened?: boolean;
  flashMessageShouldUseTallMode?: boolean | null;
  activeCollectionShareScreenOpen?: boolean;
  authCode?: string;
  userWasLoggedInOnLoad?: boolean;
  lastLogOutInSession?: number;
  firstOpenInRamMs?: number;
  lastOpenMs?: number;
  lastCloseMs?: number;
  codeDateRequestResponse?: {
    ok: boolean;
    receivedAtMs: number;
    data?: unknown;
    errorMessage?: string | null;
  } | null;
  codeDateRequestSentAtMs?: number;
  msLastCompletionLessonOrRepSession?: number;
  luAssetLoadingDebug?: App.LuAssetLoadingDebug;
  notificationsDaysInactiveOverride?: number;
  notificationsIgnoreDidThingToday?: boolean;
  androidDeleteVersion?: number;
}

export interface GState extends ResetOnLogout, DontResetOnLogout, FieldsAddedAtRunTime {}

/** Returns a new record of all declared fields with their initial values. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor assigns every field
export class State {
  constructor() {
    Object.assign(this, new ResetOnLogout(), new DontResetOnLogout());
    for (const [field, value] of Object.entries(devParams.gStateOverwrites)) {
      console.log('gState overwrite', field, value);
      Object.assign(this, { [field]: structuredClone(value) });
    }
  }
}
export interface State extends ResetOnLogout, DontResetOnLogout {}

/** The store of the running app. Everybody reads and writes its fields directly, then calls `notify`. */
export const gState: GState = Object.assign(new ResetOnLogout(), new DontResetOnLogout());
if (build.isDev) Object.assign(gState, structuredClone(devParams.gStateOverwrites));
globalThis.gState = gState;

/** The initial value of every field. Don't assign its lists and maps: take them from a new `State`. */
export const initialState: Readonly<State> = Object.freeze(new State());
