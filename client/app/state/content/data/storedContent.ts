import { build } from '@/platform/build';
import { isRecord } from '@/state/basics/isRecord';
import { editionData } from '@/state/core/editionData';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { builtInContent } from './builtInContent';
import type { ContentData } from './contentRecords';

/** Holds the text of the last good copy that the server sent. */
const STORAGE_KEY = 'contentData';

/** The stored copy, unless the course of the app is as new. */
export function chooseLocalContent(): ContentData {
  const stored = readStoredContent();
  return stored && !(builtInContent.msUpdate >= stored.msUpdate) ? stored : builtInContent;
}

/** One that is no content, or is that of another edition, is removed. */
function readStoredContent(): ContentData | null {
  const text = getItem(STORAGE_KEY);
  if (!text) return null;
  try {
    const content: unknown = JSON.parse(text);
    if (isContentData(content) && !ignoreBecauseOfCountry(content)) return content;
  } catch (error) {
    reportLocal('Unreadable contentData', error);
  }
  removeStoredContent();
  return null;
}

export function getIfContentIsStored(): boolean {
  return !!getItem(STORAGE_KEY);
}

/** A full disk costs the copy and nothing else: the next start asks for it again. */
export function storeContent(text: string): void {
  try {
    setItem(STORAGE_KEY, text);
  } catch (error) {
    reportLocal('contentData could not be stored', error);
  }
}

export function removeStoredContent(): void {
  removeItem(STORAGE_KEY);
}

/** Whether something from outside has the shape of a course. Whether it makes one shows when it is built. */
export function isContentData(value: unknown): value is ContentData {
  if (!isRecord(value)) return false;
  const { msUpdate, lessons, modules, LUs } = value;
  const hasStamp = msUpdate === undefined || Number.isFinite(msUpdate);
  return hasStamp && [lessons, modules, LUs].every(isFilledRecord);
}

function isFilledRecord(value: unknown): boolean {
  return isRecord(value) && Object.keys(value).length > 0;
}

/** Development builds can get a copy of another edition from their server. */
export function ignoreBecauseOfCountry(content: ContentData | null | undefined): boolean {
  return build.isDev && !!content && content.signLanguage !== editionData.signLanguage;
}
