import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { getPreMadeCollectionsArr } from '@/state/collections/getPreMadeCollections';
import { gState } from '@/state/core/gState';
import { CollectionDragUpThingie } from '../../collections/CollectionPage/CollectionDragUpThingie';

/** The shadow of a bottom sheet. */
export function ShadowTesting(): ReactElement {
  gState.activeCollection = getPreMadeCollectionsArr()[0] ?? null;
  return (
    <Div divId="d6623" paddingTopCW={40}>
      <CollectionDragUpThingie type="UP" />
    </Div>
  );
}
