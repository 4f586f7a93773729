import { getIfPassedOver, showPageHistory, stepBack } from '@/navFlow/goPage';
import { onPressBackOrExitIcon } from '@/navFlow/onPressBackOrExitIcon';
import { getIfStartFailed, tryStartAgain } from '@/navFlow/start/startUser';
import { browserHistory } from '@/platform/touch/browserHistory';
import { gState } from '@/state/core/gState';
import { sub } from '@/state/core/notify';
import { deepLinkHolder } from './deepLinkHolder';
import { getPathOfActivePage } from './pagePath';

/*
 * In a browser, each entry of the browser's history stands for a page to which the app's own steps back lead, and carries
 * those up to itself. So the browser's back button does what the app's own does, and a reload finds the pages behind.
 */

/** Browsers keep so many entries, and a step to one that is forgotten never ends. */
const MAX_PAGES = 50;

/** Until the browser has gone back as we asked. */
let isGoingBack = false;

function readPages(): string[] {
  const pages = browserHistory?.getEntry();
  return Array.isArray(pages) ? pages : [];
}

/** What is open on a page, and is closed by a step back, counts as the page once more. */
function getPages(): string[] {
  const { pageHistory, activePage, activePageSettings } = gState;
  const pages: string[] = Array(1 + (activePageSettings?.getStepsWithin?.() ?? 0)).fill(activePage);
  let history = pageHistory;
  while (history.length > 1 && pages.length < MAX_PAGES) {
    history = stepBack(history);
    // On the map, it may be that nothing is left to go back to
    if (history.at(-1) !== pages[0]) pages.unshift(history.at(-1)!);
  }
  return pages;
}

const withoutStepsWithin = (pages: string[]) => pages.filter((page, index) => page !== pages[index - 1]);

/**
 * Brings the browser's address and history in line with the page that is shown. Does nothing on a phone. After a start
 * that failed the address stays, so that a reload tries the same page again. The developers' tour has addresses of its own.
 */
export function updatePath(): void {
  if (!browserHistory || isGoingBack || !gState.activePage) return;
  if (getIfStartFailed() || globalThis.devScreenCycleActive) return;
  const pages = getPages();
  const shown = readPages().length;
  if (shown > pages.length) {
    isGoingBack = true;
    browserHistory.go(pages.length - shown);
    return;
  }
  const path = getPathOfActivePage();
  if (!shown || shown === pages.length) browserHistory.replace(path, pages.slice(0, shown || 1));
  for (let length = (shown || 1) + 1; length <= pages.length; length++)
    browserHistory.push(path, pages.slice(0, length));
}

/** A page that was entered in the same moment has to be there first. */
function updatePathSoon(): void {
  setTimeout(() => String(readPages()) !== String(getPages()) && updatePath());
}

function handleMove(): void {
  if (isGoingBack) {
    isGoingBack = false;
    // Entries that were added together have the address of the last one
    updatePath();
  } else if (gState.activePage && !getIfStartFailed()) followBrowser(readPages());
  else {
    startFromBrowserEntry();
    tryStartAgain();
  }
  updatePathSoon();
}

/** A button of the browser was pressed. */
function followBrowser(pages: string[]): void {
  const steps = pages.length - getPages().length;
  if (steps === -1) onPressBackOrExitIcon();
  else if (steps && pages.length && !getIfPassedOver(pages.at(-1)!))
    showPageHistory(withoutStepsWithin(pages));
}

/** The start, which may be under way already, ends on the page that the browser shows now. */
function startFromBrowserEntry(): void {
  if (!browserHistory) return;
  gState.pageHistory = withoutStepsWithin(readPages()).slice(0, -1);
  deepLinkHolder.readAddress(browserHistory);
}

/** Call this before the first page is chosen. */
export function initBrowserHistory(): void {
  startFromBrowserEntry();
  browserHistory?.onMove(handleMove);
  sub('Entered lesson', updatePath);
  for (const topic of ['Page update', 'Update collection-page'] as const) sub(topic, updatePathSoon);
}
