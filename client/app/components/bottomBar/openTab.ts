import { goPage } from '@/navFlow/goPage';
import { onPressBackOrExitIcon } from '@/navFlow/onPressBackOrExitIcon';
import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';

/** Opens the page of a tab. Pressed again, the tab returns to the start of its page. */
export function openTab(page: PageName): void {
  const stepsWithin = page === gState.activePage ? gState.activePageSettings?.getStepsWithin?.() : 0;
  for (let step = 0; step < (stepsWithin ?? 0); step++) onPressBackOrExitIcon();
  goPage(page);
}
