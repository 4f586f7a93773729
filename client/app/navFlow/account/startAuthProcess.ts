import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';

/** Opens the log-in, which greets new learners differently. */
export function startAuthProcess(page: PageName = 'LogInPage', isRegistering = false): void {
  gState.isRegistering = isRegistering;
  goPage(page);
}
