import { getItem, removeItem } from '@/state/storage/keyValueStore';
import { storeOnDevice } from '@/state/storage/storeOnDevice';

/** Under it stand the ids of own collections that have changed since the server last took them. */
export const UNSENT_KEY = 'unsentCollections';

export function getIdsOfUnsentCollections(): string[] {
  return getItem(UNSENT_KEY)?.split(' ') ?? [];
}

export function markAsUnsent(id: string): boolean {
  return storeOnDevice(UNSENT_KEY, [...new Set([...getIdsOfUnsentCollections(), id])].join(' '));
}

export function markAsSent(id: string): void {
  const others = getIdsOfUnsentCollections().filter((other) => other !== id);
  if (others.length > 0) storeOnDevice(UNSENT_KEY, others.join(' '));
  else removeItem(UNSENT_KEY);
}
