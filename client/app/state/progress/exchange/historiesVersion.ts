import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import { getItem, removeItem } from '@/state/storage/keyValueStore';
import type { VersionStep } from './statsOnServer';

const KEY = 'historiesVersion';
/** In this run, which knows since then what the server lacks. A full device can't note it for the next one. */
let wereCompared = false;

/**
 * The server names each state of the histories anew. While its name is the one that this device knows, nothing has come from
 * elsewhere, and they need not be fetched. Nothing is stored until the device and the server have been compared.
 */
export function getIfHistoriesMustBeCompared(): boolean {
  return !wereCompared && getItem(KEY) === null;
}

/** Whether there can be something on the server that this device lacks, or the other way round. */
export function getIfHistoriesAreOutdated(version: string): boolean {
  return getItem(KEY) !== version;
}

/** Every start tries it until it has worked. */
export function noteThatHistoriesMustBeCompared(): void {
  wereCompared = false;
  letNextStartCompareHistories();
}

export function letNextStartCompareHistories(): void {
  removeItem(KEY);
}

export function noteThatHistoriesWereCompared(version: string, areStored: boolean): void {
  wereCompared = true;
  if (areStored) storeOnDevice(KEY, version);
}

/** To be called after a push: when nothing else has come in between, this device still knows all. */
export function followHistories(steps: VersionStep[]): void {
  const known = getItem(KEY);
  const isSame = steps.every(([before], index) => before === (steps[index - 1]?.[1] ?? known));
  if (isSame) storeOnDevice(KEY, steps.at(-1)![1]);
}
