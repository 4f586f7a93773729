import { gState } from '@/state/core/gState';
import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import { getItem, removeItem } from '@/state/storage/keyValueStore';
import type { Collection } from './Collection';

/** Storage key for the ids of own collections with unsent changes. */
export const UNSENT_KEY = 'unsentCollections';

/** Unsent collections that could not be stored, because the device was full. */
const notNoted = new WeakSet<Collection>();

export function getIdsOfUnsentCollections(): string[] {
  const idsNotNoted = [...gState.myCollections]
    .filter(([, collection]) => notNoted.has(collection))
    .map(([id]) => id);
  return [...new Set([...(getItem(UNSENT_KEY)?.split(' ') ?? []), ...idsNotNoted])];
}

export function getUnsentCollections(): Collection[] {
  return getIdsOfUnsentCollections().flatMap((id) => gState.myCollections.get(id) ?? []);
}

export function markAsUnsent(id: string): boolean {
  const isNoted = storeOnDevice(UNSENT_KEY, [...new Set([...getIdsOfUnsentCollections(), id])].join(' '));
  const collection = gState.myCollections.get(id);
  if (!isNoted && collection) notNoted.add(collection);
  return isNoted;
}

export function markAsSent(id: string): void {
  const collection = gState.myCollections.get(id);
  if (collection) notNoted.delete(collection);
  const others = getIdsOfUnsentCollections().filter((other) => other !== id);
  if (others.length > 0) storeOnDevice(UNSENT_KEY, others.join(' '));
  else removeItem(UNSENT_KEY);
}
