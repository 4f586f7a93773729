import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { Box } from '@/components/signBox/Box';
import { gState } from '@/state/core/gState';
import { collectionPageParams } from './collectionPageParams';
import { getSignViewportSize } from './getSignViewportSize';

const { borderRadiusCW, marginBottomCW } = collectionPageParams.signSection;

/** The open sign, cropped at the sides. It has no turtle button, because the bottom bar has one. */
export function CollectionSignSection(): ReactNode {
  const lu = gState.activeCollectionSign;
  if (!lu) {
    report('CollectionSignSection !lu');
    return null;
  }
  const { width, height } = getSignViewportSize();
  return (
    <Div alignItems="center" marginBottomCW={marginBottomCW}>
      <Div
        widthNum={width}
        heightNum={height}
        borderRadiusCW={borderRadiusCW}
        overflow="hidden"
        putContentCenter
      >
        <Box key={lu.getId()} languageUnit={lu} height={height} showCaption dontShowTurtle />
      </Div>
    </Div>
  );
}
