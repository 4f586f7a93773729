import type { ComponentType } from 'react';
import type { PageName } from '@/navFlow/pageNames';
import { wrapPageWithDevAccessGate } from './devAccess/wrapPageWithDevAccessGate';
import { SomethingWentWrongPage } from './errors/SomethingWentWrongPage';
import { createPlainPage } from './plain/createPlainPage';
import { PlainHomePage } from './plain/PlainHomePage';

export type PageComponent = ComponentType;
type Pages = { [Name in PageName]?: PageComponent };

/**
 * Every page of the app, in groups. One that is not built yet is a plain page. To build it, write a class like
 * `SomethingWentWrongPage`, name it here, and take its entry out of `plainPages`: that tells what its buttons must do.
 */
export const pagesByCategory = {
  forScripts: {
    CodeDatePage: createPlainPage('CodeDatePage'),
  },
  'Lesson-related and module-related': {
    LessonPage: createPlainPage('LessonPage'),
    FinishedLessonPage: createPlainPage('FinishedLessonPage'),
    FinishedRepetitionPage: createPlainPage('FinishedRepetitionPage'),
    NewModulePage: createPlainPage('NewModulePage'),
  },
  Nila: {
    NilaAfterHelloPage: createPlainPage('NilaAfterHelloPage'),
    NilaAskLearningGoalPage: createPlainPage('NilaAskLearningGoalPage'),
    NilaAskWhyHerePage: createPlainPage('NilaAskWhyHerePage'),
    NilaHelloPage: createPlainPage('NilaHelloPage'),
    NilaLoading1MillUsersPage: createPlainPage('NilaLoading1MillUsersPage'),
    NilaLoadingAllDeafSignersPage: createPlainPage('NilaLoadingAllDeafSignersPage'),
    NilaNotificationsPage: createPlainPage('NilaNotificationsPage'),
    NilaStreakGoalPage: createPlainPage('NilaStreakGoalPage'),
    NilaWhatYouAchievePage: createPlainPage('NilaWhatYouAchievePage'),
    NilaEmailPage: createPlainPage('NilaEmailPage'),
    NilaNamePage: createPlainPage('NilaNamePage'),
  },
  Collection: {
    BrowsePage: createPlainPage('BrowsePage'),
    CollectionPage: createPlainPage('CollectionPage'),
    CollectionEditPage: createPlainPage('CollectionEditPage'),
  },
  'Standarized pages': {
    LetsAuthenticatePageWithLaterOption: createPlainPage('LetsAuthenticatePageWithLaterOption'),
    DeleteUserPage: createPlainPage('DeleteUserPage'),
    WelcomePage: createPlainPage('WelcomePage'),
    SomethingWentWrongPage,
  },
  '*Some* of the authentication-related pages': {
    LetsAuthenticatePageNoLaterOption: createPlainPage('LetsAuthenticatePageNoLaterOption'),
    AuthCodePage: createPlainPage('AuthCodePage'),
  },
  'Pages with input-fields': {
    LogInPage: createPlainPage('LogInPage'),
    GiveNamePage: createPlainPage('GiveNamePage'),
  },
  'Home-page': {
    HomePage: PlainHomePage,
  },
  'Profile-related': {
    ProfilePage: createPlainPage('ProfilePage'),
  },
  'Repetition-related': {
    ChooseRepetitionTypePage: createPlainPage('ChooseRepetitionTypePage'),
    ChooseFingerspellingDifficultyPage: createPlainPage('ChooseFingerspellingDifficultyPage'),
    RepetitionWithCardsPage: createPlainPage('RepetitionWithCardsPage'),
    RepetitionWithTasksPage: createPlainPage('RepetitionWithTasksPage'),
  },
  'Streak-related': {
    StreakWasExtendedPage: createPlainPage('StreakWasExtendedPage'),
  },
  'Dev-pages, multi-platform': {
    NotificationsDevPage: wrapPageWithDevAccessGate(createPlainPage('NotificationsDevPage')),
    SwoopPage: wrapPageWithDevAccessGate(createPlainPage('SwoopPage')),
    DevPage: wrapPageWithDevAccessGate(createPlainPage('DevPage')),
    LogPage: wrapPageWithDevAccessGate(createPlainPage('LogPage')),
    DataPage: wrapPageWithDevAccessGate(createPlainPage('DataPage')),
    VideoTestPage: wrapPageWithDevAccessGate(createPlainPage('VideoTestPage')),
    AnimationTestPage: wrapPageWithDevAccessGate(createPlainPage('AnimationTestPage')),
    DevTempPage: wrapPageWithDevAccessGate(createPlainPage('DevTempPage')),
    AutoPlayResultsPage: wrapPageWithDevAccessGate(createPlainPage('AutoPlayResultsPage')),
  },
} satisfies Record<string, Pages>;
