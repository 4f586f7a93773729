import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { newCollectionBoxParams } from '../browsePageParams';
import { openCollectionTitleField } from '../openCollectionTitleField';
import { getCollectionBoxHeightCW } from './collectionBoxSize';

const { box, headerRow, header, plusIconSizeCW, cardsIllustration } = newCollectionBoxParams;

interface NewCollectionBoxProps {
  marginLeftCW?: number;
  marginBottomCW?: number;
}

/** Creates a collection. The first card among the learner's own. */
export function NewCollectionBox(margins: NewCollectionBoxProps): ReactElement {
  return (
    <Div
      label="New-collection-box"
      {...box}
      heightCW={getCollectionBoxHeightCW()}
      {...margins}
      extraStyleParams={{ borderStyle: 'dashed' }}
      overflow="hidden"
      onPress={() => openCollectionTitleField()}
    >
      <Div {...headerRow} flexDirection="row" alignItems="center">
        <Div textId="New collection" {...header} extraStyleParams={{ flexShrink: 1 }} />
        <Div sourceId="PlusIcon" sizeCW={plusIconSizeCW} />
      </Div>
      <Div flexGrow putContentBottom>
        <Div sourceId="NewCollectionCards" {...cardsIllustration} />
      </Div>
    </Div>
  );
}
