import type { AssetId } from '@/assets/assets';
import { enterLinkedLesson } from '@/navFlow/enterLesson';
import { FlowPlan } from '@/navFlow/FlowPlan';
import type { FlowContext } from '@/navFlow/getNextPageOrLesson';
import { goFurther } from '@/navFlow/goFurther';
import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';
import { setPermVars } from '@/state/storage/setPermVars';

/** What a page that is not built yet shows: its name, and the ways that lead on from it. */
export interface PlainPage {
  title: string;
  illustration?: AssetId;
  /** Up to three, by their labels. */
  buttons?: Record<string, PageName | (() => void)>;
  /** Tabs have no top bar. */
  isTab?: boolean;
  onPressExitIcon?: () => void;
  postMountFunction?: () => void;
  /** The page's address, where it has one of its own. */
  path?: string;
}

const go = (context: FlowContext) => () => goFurther(context);

/** The next page of the active plan; without one, what the rules say. */
const goOnInPlan = (context: FlowContext) => () => {
  if (gState.activeFlowPlan?.getNextPage()) gState.activeFlowPlan.goNextPage();
  else goFurther(gState.isInOnboarding ? 'Onboarding-flow continue' : context);
};

const startPlan =
  (...pages: PageName[]) =>
  () => {
    const plan = new FlowPlan();
    for (const page of pages) plan.addToPlan(page);
    gState.activeFlowPlan = plan;
    plan.goFirstPage();
  };

function finishLesson(): void {
  const lastPages: PageName[] = gState.isInOnboarding ? [] : ['NewModulePage', 'HomePage'];
  startPlan('FinishedLessonPage', 'StreakWasExtendedPage', ...lastPages)();
}

function leaveWelcomePage(step: () => void): void {
  step();
  setPermVars({ hasFinishedWelcomePage: 1, welcomePageGateCompleted_v1: 1 });
}

function logInFromWelcomePage(): void {
  gState.isInOnboarding = false;
  goPage('LogInPage');
}

const onboardingStep = { Continue: go('Onboarding-flow continue') };

export const plainPages = {
  CodeDatePage: { title: 'Code date' },

  LessonPage: {
    title: 'Lesson',
    illustration: 'Illustration_Dog_BookAboveHead',
    buttons: { 'Finish the lesson': finishLesson },
    onPressExitIcon: () => goFurther(gState.isInOnboarding ? 'Skip lesson' : 'Exit from lesson'),
    postMountFunction: enterLinkedLesson,
  },
  FinishedLessonPage: {
    title: 'Finished a lesson',
    illustration: 'Illustration_DogAndWoman_WaveAndSparkles',
    buttons: { Continue: goOnInPlan('Exit from FinishedLessonPage') },
  },
  FinishedRepetitionPage: {
    title: 'Finished practice',
    buttons: { Continue: goOnInPlan('Onboarding-flow continue') },
  },
  NewModulePage: { title: 'A new module', buttons: { Continue: goOnInPlan('Onboarding-flow continue') } },
  StreakWasExtendedPage: {
    title: 'The streak got longer',
    illustration: 'StreakFlameIllustration_Red',
    buttons: { Continue: goOnInPlan('Continue from StreakWasExtendedPage') },
  },

  WelcomePage: {
    title: 'Welcome',
    illustration: 'Illustration_DogAndWoman_WaveAndSparkles',
    buttons: {
      'Get started': () => leaveWelcomePage(go('Continue from WelcomePage')),
      'I already have an account': () => leaveWelcomePage(logInFromWelcomePage),
    },
  },
  NilaHelloPage: {
    title: 'Nila says hello',
    illustration: 'Illustration_Dog_Happy1',
    buttons: onboardingStep,
  },
  NilaAfterHelloPage: { title: 'Two questions', buttons: onboardingStep },
  NilaAskWhyHerePage: { title: 'Why are you here?', buttons: onboardingStep },
  NilaAskLearningGoalPage: { title: 'Your goal', buttons: onboardingStep },
  NilaLoading1MillUsersPage: { title: 'One moment', buttons: onboardingStep },
  NilaLoadingAllDeafSignersPage: { title: 'One moment', buttons: onboardingStep },
  NilaStreakGoalPage: { title: 'Your streak goal', buttons: onboardingStep },
  NilaNotificationsPage: { title: 'Reminders', buttons: onboardingStep },
  NilaNamePage: { title: 'Your name', buttons: onboardingStep },
  NilaEmailPage: { title: 'Your e-mail address', buttons: onboardingStep },
  NilaWhatYouAchievePage: { title: 'What you will achieve', buttons: onboardingStep },

  LetsAuthenticatePageWithLaterOption: {
    title: 'Create your profile',
    buttons: {
      'Create profile': 'NilaNamePage',
      Later: go('Continue from LetsAuthenticatePageWithLaterOption'),
    },
  },
  LetsAuthenticatePageNoLaterOption: {
    title: 'Create your profile',
    buttons: { 'Create profile': 'NilaNamePage' },
  },
  LogInPage: { title: 'Log in', buttons: { Continue: 'AuthCodePage' }, path: '/log-in' },
  AuthCodePage: {
    title: 'The code from your e-mail',
    buttons: { Continue: 'HomePage' },
    path: '/login-code',
  },
  GiveNamePage: { title: 'Your name', buttons: { Continue: 'HomePage' } },
  DeleteUserPage: { title: 'Delete your account', path: '/delete-user' },

  ChooseRepetitionTypePage: {
    title: 'Practice',
    buttons: {
      Quiz: 'RepetitionWithTasksPage',
      'Flash cards': 'RepetitionWithCardsPage',
      Fingerspelling: 'ChooseFingerspellingDifficultyPage',
    },
    isTab: true,
  },
  ChooseFingerspellingDifficultyPage: {
    title: 'Fingerspelling',
    buttons: { Start: 'RepetitionWithTasksPage' },
  },
  RepetitionWithCardsPage: {
    title: 'Flash cards',
    buttons: { Finish: startPlan('FinishedRepetitionPage', 'ChooseRepetitionTypePage') },
  },
  RepetitionWithTasksPage: {
    title: 'Quiz',
    buttons: { Finish: startPlan('FinishedRepetitionPage', 'ChooseRepetitionTypePage') },
  },

  BrowsePage: { title: 'Signs', buttons: { 'A collection': 'CollectionPage' }, isTab: true, path: '/browse' },
  CollectionPage: {
    title: 'Collection',
    buttons: { Practise: 'RepetitionWithCardsPage', Edit: 'CollectionEditPage' },
  },
  CollectionEditPage: { title: 'Edit collection' },
  ProfilePage: {
    title: 'Profile',
    buttons: {
      'Log in': 'LogInPage',
      'Log out': () => globalThis.logOut?.(),
      'Delete account': 'DeleteUserPage',
    },
    isTab: true,
  },

  NotificationsDevPage: { title: 'Reminder planner' },
  SwoopPage: { title: 'Go-through' },
  DevPage: { title: 'Developer page', buttons: { Log: 'LogPage', Data: 'DataPage' } },
  LogPage: { title: 'Log' },
  DataPage: { title: 'Data' },
  VideoTestPage: { title: 'Video test' },
  AnimationTestPage: { title: 'Animation test' },
  DevTempPage: { title: 'Try-out page' },
  AutoPlayResultsPage: { title: 'Results of the players' },
} satisfies { [Name in PageName]?: PlainPage };
