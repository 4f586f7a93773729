import type { ComponentType } from 'react';
import type { PageName } from '@/navFlow/pageNames';
import { CodeDatePage } from './CodeDatePage';
import { createDevPage } from './devAccess/createDevPage';
import { SomethingWentWrongPage } from './errors/SomethingWentWrongPage';
import { type PageGroup, pageGroups } from './groups/pageGroups';
import { LessonPage } from './lesson/LessonPage';

export type PageComponent = ComponentType;
/** A page, or the code-split group that contains it. */
export type PageSource = PageComponent | PageGroup<object>;
type Pages = { [Name in PageName]?: PageComponent | PageGroup<Record<Name, PageComponent>> };

/**
 * All pages by category. To add one, create it with `createPage`, or with a class like `SomethingWentWrongPage`, export
 * it from one of the `groups`, and add it here.
 */
export const pagesByCategory = {
  forScripts: {
    CodeDatePage,
  },
  'Lesson-related and module-related': {
    LessonPage,
    FinishedLessonPage: pageGroups.map,
    FinishedRepetitionPage: pageGroups.map,
    NewModulePage: pageGroups.map,
  },
  Nila: {
    NilaAfterHelloPage: pageGroups.guide,
    NilaAskLearningGoalPage: pageGroups.guide,
    NilaAskWhyHerePage: pageGroups.guide,
    NilaHelloPage: pageGroups.guide,
    NilaLoading1MillUsersPage: pageGroups.guide,
    NilaLoadingAllDeafSignersPage: pageGroups.guide,
    NilaNotificationsPage: pageGroups.guide,
    NilaStreakGoalPage: pageGroups.guide,
    NilaWhatYouAchievePage: pageGroups.guide,
    NilaEmailPage: pageGroups.guide,
    NilaNamePage: pageGroups.guide,
  },
  Collection: {
    BrowsePage: pageGroups.dictionary,
    CollectionPage: pageGroups.dictionary,
    CollectionEditPage: pageGroups.dictionary,
  },
  'Standarized pages': {
    LetsAuthenticatePageWithLaterOption: pageGroups.account,
    DeleteUserPage: pageGroups.account,
    WelcomePage: pageGroups.guide,
    SomethingWentWrongPage,
  },
  '*Some* of the authentication-related pages': {
    LetsAuthenticatePageNoLaterOption: pageGroups.account,
    AuthCodePage: pageGroups.account,
  },
  'Pages with input-fields': {
    LogInPage: pageGroups.account,
    GiveNamePage: pageGroups.account,
  },
  'Home-page': {
    HomePage: pageGroups.map,
  },
  'Profile-related': {
    ProfilePage: pageGroups.account,
  },
  'Repetition-related': {
    ChooseRepetitionTypePage: pageGroups.practice,
    ChooseFingerspellingDifficultyPage: pageGroups.practice,
    RepetitionWithCardsPage: pageGroups.practice,
    RepetitionWithTasksPage: pageGroups.practice,
  },
  'Streak-related': {
    StreakWasExtendedPage: pageGroups.map,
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
