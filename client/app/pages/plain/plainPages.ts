import type { AssetId } from '@/assets/assets';
import { FlowPlan } from '@/navFlow/FlowPlan';
import type { FlowContext } from '@/navFlow/getNextPageOrLesson';
import { goFurther } from '@/navFlow/goFurther';
import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';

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

export const plainPages = {
  CodeDatePage: { title: 'Code date' },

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
