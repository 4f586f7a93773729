import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { cw } from '@/layout/units';
import { contrast } from '@/platform/device/contrast';
import { collectionPageParams } from './collectionPageParams';

const { heightCW, opacities, locations } = collectionPageParams.fade;

/** Fades out the lower edge of a scrolling list. */
export function FadedEnd(): ReactElement | null {
  if (contrast.isDark) return null;
  return (
    <Div makeStandardWidth pointerEvents="none" extraStyleParams={{ marginTop: -cw(heightCW) }}>
      <Div
        heightCW={heightCW}
        topDownGradient={opacities.map((opacity) => `rgba(251, 251, 251, ${opacity})`)}
        gradientLocations={[...locations]}
      />
      <Div heightCW={heightCW} />
    </Div>
  );
}
