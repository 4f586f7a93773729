import { build } from '@/platform/device/build';
import { documentFiles } from '@/platform/storage/files';
import { gState } from '@/state/core/gState';
import { savePushQueue } from '@/state/progress/exchange/pushQueue';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { withoutContent } from '@/state/progress/records/withoutContent';
import { storeOnDevice } from '@/state/storage/storeOnDevice';
import { waitNMs } from '@/state/time/time';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';
import { takeProgressOfOtherTabs } from './progressOfOtherTabs';
import { forgetSecondCopies, startSavingObjects } from './unsavedObjects';

const DELAY_MS = 750;
/** Until then there may be room on a full device. */
const DELAY_AFTER_FAILURE_MS = 30_000;
/** So long may the work hold the screen before it makes a pause. */
const SLICE_MS = 8;
/** Writing waits while the device is being cleared of old videos. */
const MS_AFTER_DELETING_ASSETS = 15_000;

let timer: ReturnType<typeof setTimeout> | undefined;
/** A write that is no longer the latest one stops. */
let latestWrite = 0;

/** Writes all progress to the device: at once, or a moment later together with what is learned until then. */
export function saveUserObjectsToAsyncStorageInABit(immediately = false): void {
  if (getIfSavingIsOff()) return;
  if (immediately) saveUserObjectsToAsyncStorage(true);
  else timer ??= setTimeout(saveLater, DELAY_MS);
}

/** For the log-out. A write that is under way stops too. */
export function cancelScheduledSave(): void {
  clearTimeout(timer);
  timer = undefined;
  latestWrite++;
}

function saveLater(): void {
  timer = undefined;
  saveUserObjectsToAsyncStorage();
}

/** Gives whether this write has stored everything. It has not when another one began meanwhile. */
export async function saveUserObjectsToAsyncStorage(withoutPauses = false): Promise<boolean> {
  // An automated player may have begun since the write was asked for
  if (getIfSavingIsOff()) return false;
  const write = ++latestWrite;
  const pause = async () => {
    await waitNMs(0);
    return write === latestWrite;
  };
  try {
    takeProgressOfOtherTabs();
    savePushQueue();
    const forgetSavedObjects = startSavingObjects();
    const parts: string[] = [];
    let sliceStart = Date.now();
    for (const part of getPartsOfText()) {
      parts.push(part);
      if (withoutPauses || Date.now() - sliceStart < SLICE_MS) continue;
      if (!(await pause())) return false;
      sliceStart = Date.now();
    }
    const text = parts.join('');
    const isStored = saveToKeyValueStore(text);
    if (!isStored) timer ??= setTimeout(saveLater, DELAY_AFTER_FAILURE_MS);
    if (withoutPauses || (await pause())) {
      saveUserObjectsToFileSystem(text);
      if (isStored) forgetSavedObjects();
    }
    return isStored;
  } catch (error) {
    report('saveUserObjectsToAsyncStorageInABit', error);
    return false;
  }
}

function* getPartsOfText(): Generator<string> {
  const getWithoutContent = (type: string) =>
    [...withoutContent.values()].filter(({ objectType }) => objectType === type);
  yield '{"languageUnitHistoryObjects":[';
  yield* getTexts([...gState.languageUnitHistoryObjects, ...getWithoutContent('LanguageUnitHistory')]);
  yield '],"lessonHistoryObjects":[';
  yield* getTexts([
    ...Object.values(gState.lessonHistoriesByLessonId),
    ...getWithoutContent('LessonHistory'),
  ]);
  yield `],"statsObject":${toStoredText(gState.statsObject)}}`;
}

/**
 * Browsers need twice as long to store a text, and hold the screen meanwhile, when a single character in it needs two
 * bytes. The names of tasks are full of them.
 */
function toStoredText(object: object | null): string {
  const text = JSON.stringify(object);
  if (!build.isWeb) return text;
  return text.replace(/[^\0-\xff]/g, (char) => `\\u${char.charCodeAt(0).toString(16).padStart(4, '0')}`);
}

/** An object that can't be written costs only itself. */
function* getTexts(objects: object[]): Generator<string> {
  let separator = '';
  for (const object of objects) {
    try {
      yield separator + toStoredText(object);
      separator = ',';
    } catch (error) {
      report('saveUserObjectsToAsyncStorageInABit', error);
    }
  }
}

function saveToKeyValueStore(text: string): boolean {
  if (storeOnDevice(getUserObjectsStorageKey(), text)) return true;
  // They may be all that is still in the way
  forgetSecondCopies();
  return false;
}

/** The second copy, for the case that the store loses the first. */
export function saveUserObjectsToFileSystem(text = [...getPartsOfText()].join('')): void {
  const msDeletedAssets = globalThis.getFirstDeleteAssetsMaybeCallMs?.();
  if (msDeletedAssets && Math.abs(Date.now() - msDeletedAssets) < MS_AFTER_DELETING_ASSETS) return;
  try {
    documentFiles.write(`${getUserObjectsStorageKey()}.json`, text);
  } catch (error) {
    if (/out of space|ENOSPC/i.test(String(error))) globalThis.deleteAssetsMaybe?.();
    report('saveUserObjectsToFileSystem', error);
  }
}
