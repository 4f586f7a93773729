import { browserHistory } from '@/platform/touch/browserHistory';
import { gState } from '@/state/core/gState';

/** The page last opened by its URL, with the full path: parameters stay in the address bar. */
let requested: { page: string; path: string } | null = null;

export function setPathForPage(page: string, path: string): void {
  requested = { page, path };
}

/** Saves the path before a log-in. */
export function saveSlug(): void {
  gState.savedSlug = browserHistory?.getPath() ?? '';
}

export function restoreSavedSlug(page: string): void {
  if (gState.savedSlug) setPathForPage(page, gState.savedSlug);
  gState.savedSlug = '';
}

/** Returns the URL path of the active page and its content, for reloads and shared links. */
export function getPathOfActivePage(): string {
  const requestedPath = requested?.page === gState.activePage ? requested.path : null;
  requested = null;
  if (requestedPath) return requestedPath;
  if (gState.activePage === 'LessonPage' && gState.activeLesson) {
    return `/lesson/${encodeURIComponent(gState.activeLesson.getId())}`;
  }
  if (gState.activePage === 'CollectionPage' && gState.activeCollection) {
    return `/collection/${encodeURIComponent(gState.activeCollection.getId())}`;
  }
  if (gState.activePage === 'CollectionEditPage' && gState.activeCollection) {
    return `${getPlainPath(gState.activePage)}?collectionId=${gState.activeCollection.getId()}`;
  }
  return gState.activePageSettings?.getPath() ?? getPlainPath(gState.activePage);
}

function getPlainPath(page: string): string {
  return `/page/${page}`;
}
