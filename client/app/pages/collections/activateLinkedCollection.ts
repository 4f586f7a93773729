import { fetchCollectionsForUser_AsyncStorage } from '@/state/collections/fetchCollectionsForUser_AsyncStorage';
import { getCollection } from '@/state/collections/getCollection';
import { gState } from '@/state/core/gState';

/** Activates the collection that the URL names, if none is active and this one is known. */
export function activateLinkedCollection(): void {
  const id = gState.activePageParams?.collectionId;
  if (gState.activeCollection || !id) return;
  fetchCollectionsForUser_AsyncStorage();
  gState.activeCollection = getCollection(id) ?? null;
}
