import { share } from '@/platform/outside/share';
import type { Collection } from '@/state/collections/Collection';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';

/** Opens the collection in the app, or in a browser. */
export function getCollectionLink(collection: Collection): string {
  return `${getServerRoot()}/collection/${encodeURIComponent(collection.getId())}`;
}

/** Hands the active collection to other apps. Nobody waits for what becomes of it. */
export function openShareDialogue(): void {
  const collection = gState.activeCollection!;
  const title = `"${collection.getTitle()}"`;
  const url = getCollectionLink(collection);
  share({
    url,
    title: `See ${title} on ASL Ottel`,
    message: `See the ${title} collection on ASL Ottel: ${url}`,
  });
}
