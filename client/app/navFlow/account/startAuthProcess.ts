import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';

export function startAuthProcess(page: PageName = 'LogInPage'): void {
  goPage(page);
}
