import { removeStoredContent } from '@/state/content/data/storedContent';
import { deleteAssetsMaybe } from '@/state/signs/files/deleteAssetsMaybe';
import { getAllKeys, multiRemove } from '@/state/storage/keyValueStore';

/** For a device that is too full for what the learner did: removes what can be fetched again, and what nobody can read. */
export async function makeRoom(): Promise<void> {
  removeStoredContent();
  multiRemove(['subscribedCollections', ...getAllKeys().filter((key) => key.endsWith('_unreadable'))]);
  await deleteAssetsMaybe();
}
