import { build } from '@/platform/device/build';
import { documentFiles } from '@/platform/storage/files';
import { savePushQueue } from '@/state/progress/exchange/pushQueue';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { Stats } from '@/state/progress/records/Stats';
import {
  getStorableObjectById,
  getStorableObjects,
  type StorableObject,
} from '@/state/progress/records/userObjects';
import { waitNMs } from '@/state/time/time';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';
import { noteThatListsAreStored } from './latestStats';
import { takeProgressOfOtherTabs, takeUnreadRecords } from './progressOfOtherTabs';
import { storeRecord } from './storedRecords';
import { joinTexts, startReplacingOldText, type TextOfObject } from './textOfAll';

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

/**
 * What a learner did is stored by itself, at once. This writes what nobody has named, and the second copy of phones: at
 * once, or a moment later together with what is learned until then.
 */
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

/** Gives whether everything is stored. It may not be when another write began meanwhile. */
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
    if (!withoutPauses && !(await pause())) return false;
    const replaceOldText = startReplacingOldText();
    const objects = getStorableObjects();
    const texts: TextOfObject[] = [];
    let sliceStart = Date.now();
    for (const [index, object] of objects.entries()) {
      texts.push(...store(object, () => replaceOldText(toTexts(objects.slice(index)))));
      if (withoutPauses || Date.now() - sliceStart < SLICE_MS) continue;
      if (!(await pause())) return false;
      sliceStart = Date.now();
    }
    replaceOldText([]);
    if (!build.isWeb && (withoutPauses || (await pause()))) saveUserObjectsToFileSystem(joinTexts(texts));
    return true;
  } catch (error) {
    report('saveUserObjectsToAsyncStorageInABit', error);
    timer ??= setTimeout(saveLater, DELAY_AFTER_FAILURE_MS);
    return false;
  }
}

/** Gives the text of the object. Nothing for one that the course has got back meanwhile: another one has taken its place. */
function store(object: StorableObject, makeRoom: () => void): TextOfObject[] {
  const id = object.getId();
  takeUnreadRecords([id]);
  if (getStorableObjectById(id) !== object) return [];
  const texts = toTexts([object]);
  const areStored = () => texts.every(({ text }) => storeRecord(id, text));
  if (!areStored()) {
    makeRoom();
    if (!areStored()) throw new Error('There is no room for the progress');
  }
  if (object instanceof Stats) noteThatListsAreStored(object);
  return texts;
}

/** An object that can't be written costs only itself. */
function toTexts(objects: StorableObject[]): TextOfObject[] {
  return objects.flatMap((object) => {
    try {
      return { objectType: object.objectType, text: JSON.stringify(object) };
    } catch (error) {
      report('saveUserObjectsToAsyncStorageInABit', error);
      return [];
    }
  });
}

/** The second copy, for the case that the store loses the first. */
export function saveUserObjectsToFileSystem(text = joinTexts(toTexts(getStorableObjects()))): void {
  const msDeletedAssets = globalThis.getFirstDeleteAssetsMaybeCallMs?.();
  if (msDeletedAssets && Math.abs(Date.now() - msDeletedAssets) < MS_AFTER_DELETING_ASSETS) return;
  try {
    documentFiles.write(`${getUserObjectsStorageKey()}.json`, text);
  } catch (error) {
    if (/out of space|ENOSPC/i.test(String(error))) globalThis.deleteAssetsMaybe?.();
    report('saveUserObjectsToFileSystem', error);
  }
}
