export type ClickProbability = [label: string, probability: number];

const back: ClickProbability = ['Top-bar left button', 0.03];
const goOn: ClickProbability = ['Button Continue', 1];

/**
 * Buttons that bots press on pages without a rule, in this order, each with its probability. With an empty list, they
 * go on by the tabs.
 */
export const clickProbabilitiesByPage: Record<string, ClickProbability[]> = {
  NilaHelloPage: [goOn, back],
  NilaAfterHelloPage: [goOn, back],
  NilaWhatYouAchievePage: [goOn, back],
  // "Allow" would open a system dialog, which no bot can press
  NilaNotificationsPage: [['Button iOS_DontAllow', 1]],
  SomethingWentWrongPage: [goOn, back],
  AuthCodePage: [goOn, back],
  LogInPage: [goOn, back],
  GiveNamePage: [goOn, back],
  // A bot must never delete an account
  DeleteUserPage: [['Top-bar left button', 1]],
  FinishedRepetitionPage: [],
  BrowsePage: [],
  CollectionPage: [],
  CollectionEditPage: [],
  ProfilePage: [],
  ChooseRepetitionTypePage: [],
  ChooseFingerspellingDifficultyPage: [],
};
