import type { Collection } from '@/state/collections/Collection';
import { tileColors } from './browsePageParams';

/** The learner's own collections are always yellow. */
export function getTileColors(collection: Collection): { face: string; base: string } {
  switch (collection.getColorType()) {
    case 'green':
      return tileColors.newLeaf;
    case 'blue':
      return tileColors.skyBlue;
    case 'pink':
    case 'purple':
      return tileColors.ottel;
    default:
      return tileColors.sunrise;
  }
}
