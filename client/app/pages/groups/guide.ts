export { NilaEmailPage, NilaNamePage } from '../onboarding/formPages';
export { NilaAfterHelloPage } from '../onboarding/NilaAfterHelloPage';
export { NilaHelloPage } from '../onboarding/NilaHelloPage';
export { NilaNotificationsPage } from '../onboarding/NilaNotificationsPage';
export { NilaTopSection } from '../onboarding/NilaTopSection';
export { NilaWhatYouAchievePage } from '../onboarding/NilaWhatYouAchievePage';
export { NilaLoading1MillUsersPage, NilaLoadingAllDeafSignersPage } from '../onboarding/nilaLoadingPages';
export {
  NilaAskLearningGoalPage,
  NilaAskWhyHerePage,
  NilaStreakGoalPage,
} from '../onboarding/questions/questionPages';
export { WelcomePage } from '../onboarding/WelcomePage';
