import { goPage } from './goPage';
import type { PageName } from './pageNames';

export function startAuthProcess(page: PageName = 'LogInPage'): void {
  goPage(page);
}
