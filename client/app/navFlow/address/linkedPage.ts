import { findPageName, type PageName } from '@/navFlow/pageNames';
import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import { trans } from '@/texts/trans';
import { getPageFromPath } from './getPageFromPath';
import { keepPathFor } from './pagePath';

/** They follow from what the learner has just done. After a reload of the browser there is nothing to follow from. */
const pagesThatFollow: ReadonlySet<PageName> = new Set([
  'FinishedLessonPage',
  'FinishedRepetitionPage',
  'NewModulePage',
]);

/** The page that the opening link names. People whose link leads nowhere are told so, and start at home. */
export function getLinkedPage(): PageName | null {
  const name = getPageFromPath();
  if (!name) return null;
  const page = findPageName(name);
  if (page && (pagesThatFollow.has(page) || getIfLacksLesson(page))) return 'HomePage';
  if (page) keepPathFor(page);
  else tellThatPageFailedToLoad();
  return page ?? 'HomePage';
}

/** Developers get one by chance. */
function getIfLacksLesson(page: PageName): boolean {
  return page === 'LessonPage' && !gState.activePageParams?.lessonId && !build.isDev;
}

export function tellThatPageFailedToLoad(): void {
  globalThis.setAlertDropup?.(trans('Failed to load page. Please try again.'));
}
