import { getIfPageExists, type PageName } from '@/navFlow/pageNames';
import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import { trans } from '@/texts/trans';
import { deepLinkHolder } from './deepLinkHolder';
import { getPageFromPath } from './getPageFromPath';
import { keepPathFor } from './pagePath';

/** They tell what the learner has just reached. Who opens one later would be praised for nothing. */
const pagesThatFollow: ReadonlySet<string> = new Set<PageName>([
  'FinishedLessonPage',
  'FinishedRepetitionPage',
  'StreakWasExtendedPage',
  'NewModulePage',
]);

/** The page that the opening link names. People whose link leads nowhere are told so, and start at home. */
export function getLinkedPage(): PageName | null {
  const name = getPageFromPath();
  if (!name) return null;
  const page = getIfPageExists(name);
  if (page && (pagesThatFollow.has(page) || getIfLacksLesson(page))) return 'HomePage';
  if (page === 'AuthCodePage' && !getIfReceiverIsKnown()) return 'LogInPage';
  if (page) keepPathFor(page, deepLinkHolder.getPath());
  else tellThatPageFailedToLoad();
  return page ?? 'HomePage';
}

/** Of the code to log in with. */
const getIfReceiverIsKnown = () => Boolean(gState.emailGivenInAuthFlow || gState.phoneNumberGivenInAuthFlow);

/** Developers get one by chance. */
function getIfLacksLesson(page: PageName): boolean {
  return page === 'LessonPage' && !gState.activePageParams?.lessonId && !build.isDev;
}

export function tellThatPageFailedToLoad(): void {
  globalThis.setAlertDropup?.(trans('Failed to load page. Please try again.'));
}
