import { build } from '@/platform/device/build';
import { isRecord } from '@/state/basics/isRecord';
import { editionData } from '@/state/core/editionData';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { builtInContent } from './builtInContent';
import type { ContentData } from './contentRecords';

/** Key of the last valid copy from the server. */
const STORAGE_KEY = 'contentData';
/** Key of the latest corrections from the server. */
const PATCHES_KEY = 'contentPatches';

/** Returns the stored copy if it is newer than the built-in course, otherwise that. */
export function chooseLocalContent(): ContentData {
  const stored = readStoredContent();
  return stored && !(builtInContent.msUpdate >= stored.msUpdate) ? stored : builtInContent;
}

/** Returns the stored copy. Removes it if it is invalid or belongs to another edition. */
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

/** Stores a copy for the next start. If the disk is full, the next start fetches it again. */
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

/** Returns the stored corrections. They apply until the server sends others, even if it can't be reached. */
export function readStoredPatches(): Record<string, unknown> | null {
  try {
    const patches: unknown = JSON.parse(getItem(PATCHES_KEY) ?? 'null');
    return isRecord(patches) ? patches : null;
  } catch {
    return null;
  }
}

/** Stores the corrections and returns whether they have changed. */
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

/** Returns whether data from outside has the shape of a course. Building the course finds the other faults. */
export function isContentData(value: unknown): value is ContentData {
  if (!isRecord(value)) return false;
  const { msUpdate, lessons, modules, LUs } = value;
  const hasStamp = msUpdate === undefined || Number.isFinite(msUpdate);
  return hasStamp && [lessons, modules, LUs].every(isFilledRecord);
}

function isFilledRecord(value: unknown): boolean {
  return isRecord(value) && Object.keys(value).length > 0;
}

/** Returns whether the copy belongs to another edition. Development servers can send such copies. */
export function ignoreBecauseOfCountry(content: ContentData | null | undefined): boolean {
  return build.isDev && !!content && content.signLanguage !== editionData.signLanguage;
}
