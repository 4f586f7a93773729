import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { navbarTabs } from './navbarTabTable';

/** Returns the index of the current page among the tabs, or -1. Before the first page it is 0. */
export function getActiveTabIndex(): number {
  const page = settings.permanentAppContainerPage || gState.activePage;
  return page ? navbarTabs.findIndex(({ pageId }) => pageId === page) : 0;
}
