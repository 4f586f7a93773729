export const onboardingFlow: App.PageName[] = [
  'WelcomePage',
  'NilaHelloPage',
  'NilaAfterHelloPage',
  'NilaAskWhyHerePage',
  'NilaAskLearningGoalPage',
  'NilaLoadingAllDeafSignersPage',
  'LessonPage',
  'NilaStreakGoalPage',
  'NilaNotificationsPage',
  'NilaNamePage',
  'NilaEmailPage',
  'NilaWhatYouAchievePage',
];

/** Parameters that experiments can change at start-up. So read a value when you need it. */
export const abParams = {
  preLoadPagesOnWeb: true,
  /** Playback rates of sign videos. */
  normalSignSpeed: 1,
  slowSignSpeed: 0.4,
  conversationLesson: { tasksEnabled: false },
  normalLesson: { includeOttelQuestionTasks: true },
  repetition: {
    includeFingerspellingModes: false,
    includeAlphabetModes: false as boolean | null,
    includeRepetitionWithCardsIllustrations: true,
  },
  lessonEnter: { homePageAfterLesson: false },
  onboarding: {
    useOnboarding: true,
    newOnboarding: true,
    useProgressBar: true,
    usePercentagesProgressBar: true,
    lessonPopup: false,
    includeSkip: true,
    animatePeopleReplacements: true,
    newWelcomePage: true,
    includeStreakpage: true,
    notNowPreLesson: true,
    flow: onboardingFlow,
    /** The value that a developer's reset restores. */
    flow_initial: [...onboardingFlow],
  },
  bottomBar: { semiGlaring: false, thickerLines: true, makeGlaring: false },
  WelcomePage: {
    sourceId: 'Lottie_loveYou',
    flexGrowTop: 1,
    /** `initAbStuff` sets both texts. */
    header: '',
    subHeader: '',
    newVersion: true,
    includeIcon: false,
    extraNewVersion: true,
  },
  HomePage: {
    onboardingLessonTile_alwaysShow: true,
    showPathIllustrations: false,
    showLockIcons: false,
    nextLessonBox_makeBlue: false,
    nextLessonBox_makeYellow: true,
    nextLessonBox_dogIcon: false,
    homePageBox_makeBlue: true,
    homePageBox_makeYellow: false,
    onboardingLessonTile_forceCompletedAfterOtherLessonsDoneCount: 3,
    excludeOnboardingLessonFromNextLessonAfterOtherLessonsDoneCount: 1,
  },
  OnbAskingNamePage: { noSkip: false, type: 'Welcome-sign' },
  OnbAskingEmailPage: { noSkip: true },
};

export type AbParams = typeof abParams;

globalThis.abParams = abParams;
