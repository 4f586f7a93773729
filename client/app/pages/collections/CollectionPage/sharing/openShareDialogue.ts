import { share } from '@/platform/outside/share';
import type { Collection } from '@/state/collections/Collection';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';

/** Returns the URL of a collection, which opens the app if installed. */
export function getCollectionLink(collection: Collection): string {
  return `${getServerRoot()}/collection/${encodeURIComponent(collection.getId())}`;
}

/** Opens the system's share sheet for the active collection. Ignores the result. */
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
