import type { ComponentType } from 'react';
import type { PageName } from '@/navFlow/pageNames';
import { CodeDatePage } from './CodeDatePage';
import { createDevPage } from './devAccess/createDevPage';
import { SomethingWentWrongPage } from './errors/SomethingWentWrongPage';
import { LatePage, pageGroups } from './groups/pageGroups';
import { LessonPage } from './lesson/LessonPage';

export type PageComponent = ComponentType;
/** A page whose code is there from the start, or one that comes with its group. */
export type PageSource = PageComponent | LatePage;
type Pages = { [Name in PageName]?: PageSource };

type Groups = typeof pageGroups;
type PagesOf<Name extends keyof Groups> = NonNullable<Groups[Name]['loaded']>;

function from<Name extends keyof Groups>(group: Name, page: keyof PagesOf<Name> & string): LatePage {
  return new LatePage(pageGroups[group], page);
}

/**
 * Every page of the app, by what it is for. To add one, write a class like `SomethingWentWrongPage`, export it from one of
 * the `groups`, and name it here.
 */
export const pagesByCategory = {
  forScripts: {
    CodeDatePage,
  },
  'Lesson-related and module-related': {
    LessonPage,
    FinishedLessonPage: from('map', 'FinishedLessonPage'),
    FinishedRepetitionPage: from('map', 'FinishedRepetitionPage'),
    NewModulePage: from('map', 'NewModulePage'),
  },
  Nila: {
    NilaAfterHelloPage: from('guide', 'NilaAfterHelloPage'),
    NilaAskLearningGoalPage: from('guide', 'NilaAskLearningGoalPage'),
    NilaAskWhyHerePage: from('guide', 'NilaAskWhyHerePage'),
    NilaHelloPage: from('guide', 'NilaHelloPage'),
    NilaLoading1MillUsersPage: from('guide', 'NilaLoading1MillUsersPage'),
    NilaLoadingAllDeafSignersPage: from('guide', 'NilaLoadingAllDeafSignersPage'),
    NilaNotificationsPage: from('guide', 'NilaNotificationsPage'),
    NilaStreakGoalPage: from('guide', 'NilaStreakGoalPage'),
    NilaWhatYouAchievePage: from('guide', 'NilaWhatYouAchievePage'),
    NilaEmailPage: from('guide', 'NilaEmailPage'),
    NilaNamePage: from('guide', 'NilaNamePage'),
  },
  Collection: {
    BrowsePage: from('dictionary', 'BrowsePage'),
    CollectionPage: from('dictionary', 'CollectionPage'),
    CollectionEditPage: from('dictionary', 'CollectionEditPage'),
  },
  'Standarized pages': {
    LetsAuthenticatePageWithLaterOption: from('account', 'LetsAuthenticatePageWithLaterOption'),
    DeleteUserPage: from('account', 'DeleteUserPage'),
    WelcomePage: from('guide', 'WelcomePage'),
    SomethingWentWrongPage,
  },
  '*Some* of the authentication-related pages': {
    LetsAuthenticatePageNoLaterOption: from('account', 'LetsAuthenticatePageNoLaterOption'),
    AuthCodePage: from('account', 'AuthCodePage'),
  },
  'Pages with input-fields': {
    LogInPage: from('account', 'LogInPage'),
    GiveNamePage: from('account', 'GiveNamePage'),
  },
  'Home-page': {
    HomePage: from('map', 'HomePage'),
  },
  'Profile-related': {
    ProfilePage: from('account', 'ProfilePage'),
  },
  'Repetition-related': {
    ChooseRepetitionTypePage: from('practice', 'ChooseRepetitionTypePage'),
    ChooseFingerspellingDifficultyPage: from('practice', 'ChooseFingerspellingDifficultyPage'),
    RepetitionWithCardsPage: from('practice', 'RepetitionWithCardsPage'),
    RepetitionWithTasksPage: from('practice', 'RepetitionWithTasksPage'),
  },
  'Streak-related': {
    StreakWasExtendedPage: from('map', 'StreakWasExtendedPage'),
  },
  'Dev-pages, multi-platform': {
    NotificationsDevPage: createDevPage('NotificationsDevPage'),
    SwoopPage: createDevPage('SwoopPage'),
    DevPage: createDevPage('DevPage'),
    LogPage: createDevPage('LogPage'),
    DataPage: createDevPage('DataPage'),
    VideoTestPage: createDevPage('VideoTestPage'),
    AnimationTestPage: createDevPage('AnimationTestPage'),
    DevTempPage: createDevPage('DevTempPage'),
    AutoPlayResultsPage: createDevPage('AutoPlayResultsPage'),
  },
} satisfies Record<string, Pages>;
