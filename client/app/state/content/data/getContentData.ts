import { gState } from '@/state/core/gState';
import type { ContentData } from './contentRecords';
import { chooseLocalContent } from './storedContent';

/** The content in use. Never a copy of it: the course and the patches of the server write into its records. */
export function getContentData(): ContentData {
  gState.contentData ??= chooseLocalContent();
  return gState.contentData;
}

globalThis.getContentData = getContentData;
