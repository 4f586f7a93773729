import { removeStoredContent } from '@/state/content/data/storedContent';
import { deleteAssetsMaybe } from '@/state/signs/files/deleteAssetsMaybe';
import { getAllKeys, multiRemove } from '@/state/storage/keyValueStore';

/** Frees storage on a full device: removes data that can be fetched again, and unreadable data. */
export async function freeStorage(): Promise<void> {
  removeStoredContent();
  multiRemove(['subscribedCollections', ...getAllKeys().filter((key) => key.endsWith('_unreadable'))]);
  await deleteAssetsMaybe();
}
