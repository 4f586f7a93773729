import { findPageName, type PageName } from '@/navFlow/pageNames';
import { trans } from '@/texts/trans';
import { getPageFromPath } from './getPageFromPath';
import { keepPathFor } from './pagePath';

/** They praise for what has just ended: a reload of the browser leaves nothing to praise for. */
const pagesOfPraise: ReadonlySet<PageName> = new Set(['FinishedLessonPage', 'FinishedRepetitionPage']);

/** The page that the opening link names. People whose link leads nowhere are told so, and start at home. */
export function getLinkedPage(): PageName | null {
  const name = getPageFromPath();
  if (!name) return null;
  const page = findPageName(name);
  if (page && pagesOfPraise.has(page)) return 'HomePage';
  if (page) keepPathFor(page);
  else tellThatPageFailedToLoad();
  return page ?? 'HomePage';
}

export function tellThatPageFailedToLoad(): void {
  globalThis.setAlertDropup?.(trans('Failed to load page. Please try again.'));
}
