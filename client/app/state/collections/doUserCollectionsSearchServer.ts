import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getServerRoot } from '@/state/core/serverRoot';
import type { Collection } from './Collection';
import { readCollection } from './readCollection';
import { hasWordThatStartsWith } from './search/textMatch';

const MIN_QUERY_LENGTH = 4;
const handledQueries = new Set<string>();

/** Searches the server for public collections of other learners. Sends each query once per launch. */
export async function doUserCollectionsSearchServer(query: string): Promise<void> {
  if (handledQueries.has(query)) return;
  handledQueries.add(query);
  if (query.length < MIN_QUERY_LENGTH) return;
  try {
    const url = `${getServerRoot()}/api/collectionSearch?queryStr=${encodeURIComponent(query)}`;
    const { collections } = Object(await request(url));
    for (const record of collections as unknown[]) {
      const collection = readCollection(record);
      const { slug } = collection;
      if (!gState.fetchedCollections.has(slug)) gState.fetchedCollections.set(slug, collection);
    }
    filterUserCollectionFromQuery(query);
    notify('Page update');
  } catch (error) {
    // No error report, because these results are optional and the device may be offline
    console.log('doUserCollectionsSearchServer', error);
    handledQueries.delete(query);
  }
}

export function filterUserCollectionFromQuery(query: string): void {
  gState.activeUserCollectionResults = findFetchedCollections(query);
}

/** Returns other learners' collections whose title starts with the query, then those with such a word. */
export function findFetchedCollections(query: string): Set<Collection> {
  const start = query.toLowerCase();
  const titles = [...gState.fetchedCollections.values()]
    .filter((collection) => !gState.myCollections.has(collection.getId()))
    .map((collection) => ({ collection, title: collection.getTitle().toLowerCase() }));
  const found = [
    ...titles.filter(({ title }) => title.startsWith(start)),
    ...titles.filter(({ title }) => hasWordThatStartsWith(title, start)),
  ];
  return new Set(found.map(({ collection }) => collection));
}
