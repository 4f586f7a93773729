import type { ReactNode } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { cw, getAvailableHeight } from '@/layout/units';
import { doEval } from '@/state/core/evalsObj';
import { gState } from '@/state/core/gState';
import { openCollectionEditPage } from './BottomThingie';
import { collectionPageParams } from './collectionPageParams';
import { FadedEnd } from './FadedEnd';
import { SignListRowsRow } from './SignListRowsRow';

const { header, rows, addSign, ...params } = collectionPageParams.signListRows;

export function SignListRows(): ReactNode {
  const collection = gState.activeCollection!;
  if (collection.getLuArr().length === 0) {
    if (!collection.getIfSelfMade()) return null;
    return (
      <Div marginTopCW={addSign.marginTopCW}>
        <Button textId="Add sign" widthCW={addSign.widthCW} onPress={openCollectionEditPage} />
      </Div>
    );
  }
  const entries = collection.getIdArr();
  return (
    <Div flexGrow alignItems="center" extraStyleParams={{ flexShrink: 1 }}>
      <Div textId="Signs in collection" role="heading" makeStandardWidth {...header} />
      <Div makeStandardWidth {...rows} maxHeightNum={getMaxHeight()} makeScrollable flexGrow>
        {entries.map((entry, index) => (
          <SignListRowsRow key={entry} id={entry} isLast={index === entries.length - 1} />
        ))}
      </Div>
      <FadedEnd />
    </Div>
  );
}

/** Returns the maximum height of the list, which a hook can reduce. */
function getMaxHeight(): number | undefined {
  const { heightAroundCW, extraHeightLongTitleCW, longTitleLength } = params;
  const isLongTitle = gState.activeCollection!.getTitle().length > longTitleLength;
  const around = heightAroundCW + (isLongTitle ? extraHeightLongTitleCW : 0);
  return doEval('SignListRows maxHeight', getAvailableHeight() - cw(around)) || undefined;
}
