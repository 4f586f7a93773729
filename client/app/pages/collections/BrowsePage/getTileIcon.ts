import type { DivProps } from '@/components/generic/Div';
import type { Collection } from '@/state/collections/Collection';
import { browsePageParams } from '../browsePageParams';
import { getColorVariant } from '../getColorVariant';

/** Returns the picture of a collection. */
export function getTileIcon(collection: Collection): Pick<DivProps, 'source' | 'sourceId'> {
  const { collectionIcons: params } = browsePageParams;
  if (params.showCollectionIcons) return { source: collection.getIconSource() };
  if (!params.showCardsWhenCollectionIconsHidden) return {};
  const isGreen = getColorVariant(collection) === 'newLeaf';
  return { sourceId: isGreen ? params.sourceIdCardsGreen : params.sourceIdCardsOrange };
}
