import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { pageSources } from '../../../pageLoader';
import type { DevButton, DevButtons } from '../DevButton';

/** Opens a page. Hidden if this build lacks the page. */
const goTo = (page: string): DevButton => ({
  text: page,
  onPress: () => goPage(page as PageName),
  getIfShown: () => pageSources.has(page),
});

export const goToButtons: DevButtons = {
  homePage: goTo('HomePage'),
  dataPage: goTo('DataPage'),
  logPage: goTo('LogPage'),
  welcomePage: goTo('WelcomePage'),
  notificationsDevPage: goTo('NotificationsDevPage'),
  userDaysPage: goTo('UserDaysPage'),
  animationTestPage: goTo('AnimationTestPage'),
  videoTestPage: goTo('VideoTestPage'),
};
