/** Pages with `NilaTopSection` above them. */
export const nilaTopSectionPages: ReadonlySet<string> = new Set([
  'NilaAskHowMuchKnowPage',
  'NilaAskLearningGoalPage',
  'NilaAskWhyHerePage',
  'NilaNotificationsPage',
  'NilaStreakGoalPage',
  'NilaWhatYouAchievePage',
  'NilaEmailPage',
  'NilaNamePage',
]);
