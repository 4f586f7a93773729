import type { ComponentType } from 'react';
import type { PageName } from '@/navFlow/pageNames';
import { AuthCodePage } from './account/AuthCodePage';
import { DeleteUserPage } from './account/DeleteUserPage';
import { GiveNamePage, LogInPage } from './account/logInPages';
import {
  LetsAuthenticatePageNoLaterOption,
  LetsAuthenticatePageWithLaterOption,
} from './account/profilePromptPages';
import { BrowsePage } from './collections/BrowsePage/BrowsePage';
import { CollectionEditPage } from './collections/CollectionEditPage/CollectionEditPage';
import { CollectionPage } from './collections/CollectionPage/CollectionPage';
import { createDevPage } from './devAccess/createDevPage';
import { wrapPageWithDevAccessGate } from './devAccess/wrapPageWithDevAccessGate';
import { SomethingWentWrongPage } from './errors/SomethingWentWrongPage';
import { FinishedLessonPage } from './finished/FinishedLessonPage';
import { FinishedRepetitionPage } from './finished/FinishedRepetitionPage';
import { NewModulePage } from './finished/NewModulePage';
import { StreakWasExtendedPage } from './finished/streak/StreakWasExtendedPage';
import { HomePage } from './home/HomePage';
import { LessonPage } from './lesson/LessonPage';
import { NilaEmailPage, NilaNamePage } from './onboarding/formPages';
import { NilaAfterHelloPage } from './onboarding/NilaAfterHelloPage';
import { NilaHelloPage } from './onboarding/NilaHelloPage';
import { NilaNotificationsPage } from './onboarding/NilaNotificationsPage';
import { NilaWhatYouAchievePage } from './onboarding/NilaWhatYouAchievePage';
import { NilaLoading1MillUsersPage, NilaLoadingAllDeafSignersPage } from './onboarding/nilaLoadingPages';
import {
  NilaAskLearningGoalPage,
  NilaAskWhyHerePage,
  NilaStreakGoalPage,
} from './onboarding/questions/questionPages';
import { WelcomePage } from './onboarding/WelcomePage';
import { createPlainPage } from './plain/createPlainPage';
import { ProfilePage } from './profile/ProfilePage/ProfilePage';
import { ChooseFingerspellingDifficultyPage } from './repetition/ChooseFingerspellingDifficultyPage';
import { ChooseRepetitionTypePage } from './repetition/ChooseRepetitionTypePage';
import { RepetitionWithCardsPage } from './repetition/RepetitionWithCardsPage';
import { RepetitionWithTasksPage } from './repetition/RepetitionWithTasksPage';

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
    LessonPage,
    FinishedLessonPage,
    FinishedRepetitionPage,
    NewModulePage,
  },
  Nila: {
    NilaAfterHelloPage,
    NilaAskLearningGoalPage,
    NilaAskWhyHerePage,
    NilaHelloPage,
    NilaLoading1MillUsersPage,
    NilaLoadingAllDeafSignersPage,
    NilaNotificationsPage,
    NilaStreakGoalPage,
    NilaWhatYouAchievePage,
    NilaEmailPage,
    NilaNamePage,
  },
  Collection: {
    BrowsePage,
    CollectionPage,
    CollectionEditPage,
  },
  'Standarized pages': {
    LetsAuthenticatePageWithLaterOption,
    DeleteUserPage,
    WelcomePage,
    SomethingWentWrongPage,
  },
  '*Some* of the authentication-related pages': {
    LetsAuthenticatePageNoLaterOption,
    AuthCodePage,
  },
  'Pages with input-fields': {
    LogInPage,
    GiveNamePage,
  },
  'Home-page': {
    HomePage,
  },
  'Profile-related': {
    ProfilePage,
  },
  'Repetition-related': {
    ChooseRepetitionTypePage,
    ChooseFingerspellingDifficultyPage,
    RepetitionWithCardsPage,
    RepetitionWithTasksPage,
  },
  'Streak-related': {
    StreakWasExtendedPage,
  },
  'Dev-pages, multi-platform': {
    NotificationsDevPage: wrapPageWithDevAccessGate(createPlainPage('NotificationsDevPage')),
    SwoopPage: createDevPage('SwoopPage'),
    DevPage: createDevPage('DevPage'),
    LogPage: createDevPage('LogPage'),
    DataPage: createDevPage('DataPage'),
    VideoTestPage: wrapPageWithDevAccessGate(createPlainPage('VideoTestPage')),
    AnimationTestPage: wrapPageWithDevAccessGate(createPlainPage('AnimationTestPage')),
    DevTempPage: wrapPageWithDevAccessGate(createPlainPage('DevTempPage')),
    AutoPlayResultsPage: createDevPage('AutoPlayResultsPage'),
  },
} satisfies Record<string, Pages>;
