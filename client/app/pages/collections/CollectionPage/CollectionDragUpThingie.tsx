import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { trans } from '@/texts/trans';
import { recordPress } from '../recordPress';
import { collectionPageParams } from './collectionPageParams';

const { iconCW, ...tab } = collectionPageParams.dragUpThingie;

/** Looks like the upper edge of a sheet. A press on it goes back to the list. */
export function CollectionDragUpThingie({ type }: { type: 'UP' | 'DOWN' }): ReactElement {
  return (
    <Div shadowType="DROP-UP" {...tab} makeScreenWidth backgroundColor="white">
      <Div
        label={`Drag-thingie ${type}`}
        aria-label={trans('All signs')}
        heightCW={tab.heightCW}
        haptic="Medium"
        hitSlop={8}
        putContentCenter
        onPress={() => {
          recordPress('ClctDrgThngy');
          gState.activeCollectionState = 'LIST-VIEW';
          notify('Update collection-page');
        }}
      >
        <Div
          sourceId="CharetRight"
          sizeCW={iconCW}
          extraStyleParams={{ transform: [{ rotate: '-90deg' }] }}
        />
      </Div>
    </Div>
  );
}
