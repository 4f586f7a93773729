import { addToPushQueue } from '@/state/progress/exchange/pushQueue';
import { Stats } from '@/state/progress/records/Stats';
import {
  getStorableObjectById,
  getStorableObjects,
  type StorableObject,
} from '@/state/progress/records/userObjects';
import { getChangedIds, noteAsChanged, startCountingChanges, writtenStats } from './changes';
import { takeUnreadProgress } from './fetchUserObjectsFromAsyncStorage';
import { writeProgress } from './storedTexts';

/** Who learns for hours without leaving the app changes so many objects in some seven lessons. */
const MOST_CHANGES = 100;

/** Two tabs that store something at the same time can't know of each other yet. */
const MOMENT_MS = 1000;
let latest: { objects: StorableObject[]; ms: number } | undefined;

/**
 * What a learner did is on the device, and waits for the server, before anything else happens to it. Gives whether all of
 * it is.
 */
export function storeAtOnce(objects: StorableObject[]): boolean {
  latest = { objects, ms: Date.now() };
  return store(objects);
}

/** Stores the latest changes again, once, when another tab may just have overwritten them. */
export function storeAgainMaybe(): void {
  if (latest && Date.now() - latest.ms < MOMENT_MS) store(latest.objects);
  latest = undefined;
}

function store(objects: StorableObject[]): boolean {
  try {
    takeUnreadProgress();
    const ids = objects.map((object) => object.getId());
    noteAsChanged(ids);
    const isQueued = addToPushQueue(ids);
    return storeChanges() && isQueued;
  } catch (error) {
    report('storeAtOnce', error);
    return false;
  }
}

function storeChanges(): boolean {
  const changed = getChangedIds()
    .map(getStorableObjectById)
    .filter((object) => object !== null)
    .map((object) => (object instanceof Stats ? writtenStats.leaveOut(object) : object));
  // Always first: should the app end between the two texts, the next start takes what stands in this one
  const isStored = writeProgress('latest', changed);
  if (isStored && changed.length <= MOST_CHANGES) return true;
  // A full device may still have room for one text, where it has none for two
  return storeEverything() || isStored;
}

/** Both texts become one. That may hold a slow phone for a moment. Gives whether there was room for it. */
export function storeEverything(): boolean {
  takeUnreadProgress();
  const objects = getStorableObjects();
  if (!writeProgress('all', objects)) return false;
  startCountingChanges(objects.find((object) => object instanceof Stats));
  return writeProgress('latest', []);
}
