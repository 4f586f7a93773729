import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { navbarTabs } from './navbarTabTable';

/** The place of the shown page among the tabs, or -1. Before there is a page, it is the first. */
export function getActiveTabIndex(): number {
  const page = settings.permanentAppContainerPage || gState.activePage;
  return page ? navbarTabs.findIndex(({ pageId }) => pageId === page) : 0;
}
