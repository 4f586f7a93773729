import { build } from '@/platform/device/build';
import { isRecord } from '@/state/basics/isRecord';
import { editionData } from '@/state/core/editionData';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { builtInContent } from './builtInContent';
import type { ContentData } from './contentRecords';

/** Holds the text of the last good copy that the server sent. */
const STORAGE_KEY = 'contentData';
/** Holds the text of the corrections that the server sent last. */
const PATCHES_KEY = 'contentPatches';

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
  removeItem(PATCHES_KEY);
}

/** Corrections hold until the server sends others, also while it can't be reached. */
export function readStoredPatches(): Record<string, unknown> | null {
  try {
    const patches: unknown = JSON.parse(getItem(PATCHES_KEY) ?? 'null');
    return isRecord(patches) ? patches : null;
  } catch {
    return null;
  }
}

/** Answers whether they are others than before. */
export function storePatches(patches: unknown): boolean {
  const text = isRecord(patches) ? JSON.stringify(patches) : null;
  if (text === (getItem(PATCHES_KEY) ?? null)) return false;
  try {
    if (text) setItem(PATCHES_KEY, text);
    else removeItem(PATCHES_KEY);
  } catch (error) {
    reportLocal('contentPatches could not be stored', error);
  }
  return true;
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
