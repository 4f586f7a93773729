import { browserHistory } from '@/platform/browserHistory';
import { gState } from '@/state/core/gState';
import { sub } from '@/state/core/notify';
import { showPageHistory } from './goPage';
import { onPressBackOrExitIcon } from './onPressBackOrExitIcon';
import { findPageName } from './pageNames';

/*
 * In a browser, each entry of the browser's history stands for one entry of the app's page history and carries that
 * history up to itself. So the entries are as many as the pages behind the learner, the browser's back button does what
 * the app's own does, and a reload finds the pages behind again.
 */
type BrowserEntry = { pages: string[] };

/** Browsers forget older entries, and a step to one that is gone never ends. */
const MAX_BROWSER_ENTRIES = 50;

/** Set while the browser steps to an entry that we asked for. */
let isMoving = false;
/** A page that was asked for by its address keeps that address, with all its parameters. */
let requested: { page: string; path: string } | null = null;

export function keepPathFor(page: string, path = browserHistory?.getPath()): void {
  requested = path ? { page, path } : null;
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

function readPages(): string[] {
  const pages: unknown = (browserHistory?.getEntry() as Partial<BrowserEntry> | null)?.pages;
  return Array.isArray(pages) ? pages.filter((page) => typeof page === 'string' && findPageName(page)) : [];
}

/** Brings the browser's address and history in line with the page that is shown. Does nothing on a phone. */
export function updatePath(): void {
  const pages = gState.pageHistory;
  if (!browserHistory || isMoving || !pages.length) return;
  const shownLength = readPages().length;
  const stepsBack = shownLength - pages.length;
  if (stepsBack > 0 && stepsBack < MAX_BROWSER_ENTRIES) {
    isMoving = true;
    browserHistory.go(-stepsBack);
    return;
  }
  let length = Math.min(Math.max(shownLength, 1), pages.length);
  // The entry of a page that is behind keeps its address
  if (shownLength === 0 || length === pages.length) writeEntry('replace', length);
  while (length < pages.length) writeEntry('push', ++length);
}

function writeEntry(how: 'push' | 'replace', length: number): void {
  const pages = gState.pageHistory.slice(0, length);
  const isShown = length === gState.pageHistory.length;
  const entry: BrowserEntry = { pages };
  browserHistory?.[how](isShown ? getPath() : getPlainPath(pages.at(-1)!), entry);
}

function getPath(): string {
  const requestedPath = requested?.page === gState.activePage ? requested.path : null;
  requested = null;
  if (requestedPath) return requestedPath;
  if (gState.activePage === 'LessonPage' && gState.activeLesson) {
    return `/lesson/${encodeURIComponent(gState.activeLesson.getId())}`;
  }
  if (gState.activePage === 'CollectionPage' && gState.activeCollection) {
    return `/collection/${encodeURIComponent(gState.activeCollection.getId())}`;
  }
  return gState.activePageSettings?.getPath() ?? getPlainPath(gState.activePage);
}

function getPlainPath(page: string): string {
  return `/page/${page}`;
}

/** A button of the browser was pressed, or a step that we asked for is done. */
function handleMove(): void {
  if (isMoving) {
    isMoving = false;
    updatePath();
    return;
  }
  const pages = readPages();
  if (pages.length === gState.pageHistory.length - 1) {
    const pageLeft = gState.activePage;
    onPressBackOrExitIcon();
    // The page may have closed a sheet instead of leaving
    if (gState.activePage === pageLeft) updatePath();
  } else if (pages.length) showPageHistory(pages);
}

/** Call this before the first page is chosen. */
export function initBrowserHistory(): void {
  if (!browserHistory) return;
  gState.pageHistory = readPages().slice(0, -1);
  browserHistory.onMove(handleMove);
  sub('Entered lesson', updatePath);
}
