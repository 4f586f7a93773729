import { fetchCollectionsForUser_AsyncStorage } from '@/state/collections/fetchCollectionsForUser_AsyncStorage';
import { getCollection } from '@/state/collections/getCollection';
import { gState } from '@/state/core/gState';

/** Where none is open, the collection that the address names is opened, if the app knows it. */
export function takeLinkedCollection(): void {
  const id = gState.activePageParams?.collectionId;
  if (gState.activeCollection || !id) return;
  fetchCollectionsForUser_AsyncStorage();
  gState.activeCollection = getCollection(id) ?? null;
}
