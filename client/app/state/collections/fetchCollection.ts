import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getServerRoot } from '@/state/core/serverRoot';
import { readCollection } from './readCollection';

const TIMEOUT_MS = 10_000;

/** Fetches another learner's public collection by the slug of a link. Returns whether it exists. */
export async function fetchCollection(slug: string): Promise<boolean> {
  try {
    const reply = await request(`${getServerRoot()}/api/fetchCollection`, {
      method: 'POST',
      body: { slug },
      timeoutMs: TIMEOUT_MS,
    });
    const record = Object(reply).collection;
    if (!record) return false;
    const collection = readCollection(record);
    gState.fetchedCollections.set(collection.getId(), collection);
    // Links can use its slug or its id
    gState.fetchedCollections.set(slug, collection);
    notify('Fetched collection');
    return true;
  } catch (error) {
    report('fetchCollection', error);
    return false;
  }
}
