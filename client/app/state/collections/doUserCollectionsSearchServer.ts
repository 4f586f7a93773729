import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getServerRoot } from '@/state/core/serverRoot';
import type { Collection } from './Collection';
import { readCollection } from './readCollection';
import { hasWordThatStartsWith } from './search/textMatch';

const MIN_QUERY_LENGTH = 4;
const handledQueries = new Set<string>();

/** Asks the server for public collections of other learners. Each text is asked for once in a run. */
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
    // Others' collections are an extra: without a connection there are just none
    console.log('doUserCollectionsSearchServer', error);
    handledQueries.delete(query);
  }
}

export function filterUserCollectionFromQuery(query: string): void {
  gState.activeUserCollectionResults = findFetchedCollections(query);
}

/** Those whose title begins with the text, then those with such a word. The learner's own are found elsewhere. */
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
