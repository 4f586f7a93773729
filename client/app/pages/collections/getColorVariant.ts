import type { Collection } from '@/state/collections/Collection';
import type { tileColors } from './browsePageParams';

/** Returns the key of a collection's colors. The learner's own collections are always yellow. */
export function getColorVariant(collection: Collection): keyof typeof tileColors {
  switch (collection.getColorType()) {
    case 'green':
      return 'newLeaf';
    case 'blue':
      return 'skyBlue';
    case 'pink':
    case 'purple':
      return 'ottel';
    default:
      return 'sunrise';
  }
}
