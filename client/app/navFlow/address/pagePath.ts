import { browserHistory } from '@/platform/touch/browserHistory';
import { gState } from '@/state/core/gState';

/** A page that was asked for by its address keeps that address, with all its parameters. */
let requested: { page: string; path: string } | null = null;

export function keepPathFor(page: string, path: string): void {
  requested = { page, path };
}

/** Before a log-in that a page asks for. */
export function saveSlug(): void {
  gState.savedSlug = browserHistory?.getPath() ?? '';
}

/** After it. */
export function restoreSavedSlug(page: string): void {
  if (gState.savedSlug) keepPathFor(page, gState.savedSlug);
  gState.savedSlug = '';
}

/** Its address in the browser. What the page shows is part of it, so that a reload and a shared link show it again. */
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
