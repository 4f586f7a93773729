import { gState } from '@/state/core/gState';

/** What a link asks to search for, with "_" for spaces. Only the first page that asks gets it. */
export function takeSearchText(): string {
  const text = gState.activePageParams?.searchStr ?? '';
  delete gState.activePageParams?.searchStr;
  return text.replaceAll('_', ' ');
}
