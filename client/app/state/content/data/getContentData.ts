import { gState } from '@/state/core/gState';
import type { ContentData } from './contentRecords';
import { chooseLocalContent } from './storedContent';

/** Returns the content in use. Not a copy, because the course and the server's patches change its records. */
export function getContentData(): ContentData {
  gState.contentData ??= chooseLocalContent();
  return gState.contentData;
}

globalThis.getContentData = getContentData;
