import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';
import { pageSources } from '../../pageLoader';

let callCount = 0;

/** Opens the first page of the app, and at each further call the page after the active one. */
export function goToNextPageTesting(): void {
  const pages = [...pageSources.keys()] as PageName[];
  const position = pages.indexOf(gState.activePage as PageName);
  const next = callCount === 0 ? pages[0] : position >= 0 && pages[position + 1];
  if (next) goPage(next);
  callCount++;
}
globalThis.goToNextPageTesting = goToNextPageTesting;
