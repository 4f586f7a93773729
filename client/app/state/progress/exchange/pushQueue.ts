import { getLU } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { getIfProgressIsUnread } from '@/state/progress/device/fetchUserObjectsFromAsyncStorage';
import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import type { StorableObject } from '@/state/progress/records/userObjects';
import { getItem, removeItem } from '@/state/storage/keyValueStore';
import { clearHistoriesVersion, requireHistoryComparison } from './historiesVersion';

/** Key of the queued ids. All tabs of a browser share the queue. */
const KEY = 'objectsToBePushedToServer';

/** Queues objects for the server. The queue holds only ids: objects are sent in their state at that time. */
export function specifyThatObjectsShouldBeUpdatedToServer(objects: StorableObject[]): void {
  try {
    if (!Array.isArray(objects)) throw new Error('5d31a5bf35');
    addToPushQueue(objects.filter(getIfSendable).map((object) => object.getId()));
  } catch (error) {
    report('specifyThatObjectsShouldBeUpdatedToServer', error);
  }
}

function getIfSendable(object: StorableObject): boolean {
  try {
    if (!object) throw new Error('df2e9f3bde');
    if (typeof object.getId !== 'function') throw new Error('89db5e7cdd');
    if ('lesson' in object) throw new Error('9aeaf17c54');
    if ('module' in object) throw new Error('d31cd5bf73');
    if (!object.getId()) throw new Error('c458716dd9');
    return true;
  } catch (error) {
    report('specifyThatObjectShouldBeUpdatedToServer()', error);
    return false;
  }
}

/** Adds new entries, which a push under way doesn't remove. Returns whether the queue is stored. */
export function addToPushQueue(ids: string[]): boolean {
  for (const id of ids) gState.objectsToBePushedToServer[id] = {};
  if (storeQueue([...readStoredQueue(), ...ids])) return true;
  // Without a stored queue, only a full comparison finds what the server lacks
  clearHistoriesVersion();
  return false;
}

/** Loads the stored queue. Must run whenever the stored progress is read. */
export function loadStoredQueue(): void {
  const ids = readStoredQueue().map(getIdToday);
  storeQueue(ids);
  for (const id of ids) gState.objectsToBePushedToServer[id] = {};
}

/** Returns the current id, because the course may have renamed the sign. */
function getIdToday(id: string): string {
  const sign = id.startsWith('LUH_') && getLU(id.slice('LUH_'.length));
  return sign ? `LUH_${sign.getId()}` : id;
}

function readStoredQueue(): string[] {
  try {
    return JSON.parse(getItem(KEY) ?? '[]');
  } catch (error) {
    report('readStoredQueue', error);
    requireHistoryComparison();
    return [];
  }
}

function storeQueue(ids: string[]): boolean {
  const text = JSON.stringify([...new Set(ids)]);
  return getItem(KEY) === text || storeOnDevice(KEY, text);
}

/** Clears the stored queue after a push, unless another tab has stored progress that wasn't sent. */
export function removeFromStoredQueue(objects: StorableObject[]): void {
  if (getIfProgressIsUnread()) return;
  const sent = new Set(objects.map((object) => object.getId()).filter((id) => !isPushQueued(id)));
  storeQueue(readStoredQueue().filter((id) => !sent.has(id)));
}

/** Removes the queue at the log-out. */
export function removeStoredQueue(): void {
  removeItem(KEY);
}

export function isPushQueued(id: string): boolean {
  return Object.hasOwn(gState.objectsToBePushedToServer, id);
}

export function objectsNoLongerToBeUpdatedToServerLater(objects: StorableObject[]): void {
  try {
    if (!Array.isArray(objects)) throw new Error('d3c274836b');
    for (const object of objects) removeFromQueue(object);
  } catch (error) {
    report('objectsNoLongerToBeUpdatedToServerLater', error);
  }
}

function removeFromQueue(object: StorableObject): void {
  const place = 'in objectsNoLongerToBeUpdatedToServerLater';
  if (!object) report(`!obj ${place}`);
  else if (typeof object.getId !== 'function') report(`typeof obj.getId !== 'function' ${place}`);
  else if (!object.getId()) throw new Error('a34d5647c2');
  else delete gState.objectsToBePushedToServer[object.getId()];
}

/** Must run when a push starts. Returns a function that removes the objects unchanged since then from the queue. */
export function startSending(objects: StorableObject[]): () => void {
  const getEntry = (object: StorableObject) => gState.objectsToBePushedToServer[object.getId()];
  const entries = objects.map(getEntry);
  return () =>
    objectsNoLongerToBeUpdatedToServerLater(
      objects.filter((object, index) => getEntry(object) === entries[index]),
    );
}
