export { AuthCodePage } from '../account/AuthCodePage';
export { DeleteUserPage } from '../account/DeleteUserPage';
export { GiveNamePage, LogInPage } from '../account/logInPages';
export {
  LetsAuthenticatePageNoLaterOption,
  LetsAuthenticatePageWithLaterOption,
} from '../account/profilePromptPages';
export { ProfilePage } from '../profile/ProfilePage/ProfilePage';
