import { gState } from '@/state/core/gState';

/** Returns the search text of a link and removes it, so that it is used once. Links have "_" for spaces. */
export function consumeSearchText(): string {
  const text = gState.activePageParams?.searchStr ?? '';
  delete gState.activePageParams?.searchStr;
  return text.replaceAll('_', ' ');
}
