/** The pages over which the guide sits. */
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
