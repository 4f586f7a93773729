/** All pages of the app. Check names from links and hook code with `getIfPageExists`. */
export const pageNames = [
  'CodeDatePage',
  'LessonPage',
  'FinishedLessonPage',
  'FinishedRepetitionPage',
  'NewModulePage',
  'NilaAfterHelloPage',
  'NilaAskLearningGoalPage',
  'NilaAskWhyHerePage',
  'NilaHelloPage',
  'NilaLoading1MillUsersPage',
  'NilaLoadingAllDeafSignersPage',
  'NilaNotificationsPage',
  'NilaStreakGoalPage',
  'NilaWhatYouAchievePage',
  'NilaEmailPage',
  'NilaNamePage',
  'BrowsePage',
  'CollectionPage',
  'CollectionEditPage',
  'LetsAuthenticatePageWithLaterOption',
  'DeleteUserPage',
  'WelcomePage',
  'SomethingWentWrongPage',
  'LetsAuthenticatePageNoLaterOption',
  'AuthCodePage',
  'LogInPage',
  'GiveNamePage',
  'HomePage',
  'ProfilePage',
  'ChooseRepetitionTypePage',
  'ChooseFingerspellingDifficultyPage',
  'RepetitionWithCardsPage',
  'RepetitionWithTasksPage',
  'StreakWasExtendedPage',
  'NotificationsDevPage',
  'SwoopPage',
  'DevPage',
  'LogPage',
  'DataPage',
  'VideoTestPage',
  'AnimationTestPage',
  'DevTempPage',
  'AutoPlayResultsPage',
] as const;

export type PageName = (typeof pageNames)[number];

const namesByLowerCase = new Map(pageNames.map((name) => [name.toLowerCase(), name]));

/** Returns the page of this name, in any letter case, or undefined. */
export function getIfPageExists(text: string): PageName | undefined {
  return namesByLowerCase.get(text.toLowerCase());
}
