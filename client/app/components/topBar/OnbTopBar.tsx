import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { mobileNavbarHeight } from '@/layout/barHeights';
import { buttonWidth, cw } from '@/layout/units';
import { goPreviousPage } from '@/navFlow/goPage';
import { trans } from '@/texts/trans';
import { getPercentageProgress } from './progress';

const params = {
  caret: { sizeCW: 24, marginRightCW: 8 },
  line: { heightCW: 8, radiusCW: 4, colorDone: '#FFCC87', colorRest: '#EDEFF2' },
};

/** The top bar of the onboarding, with a back button and the progress. */
export function OnbTopBar(): ReactNode {
  const { caret } = params;
  const width = buttonWidth() - cw(caret.sizeCW) - 2 * cw(caret.marginRightCW);
  return (
    <Div
      widthNum={buttonWidth()}
      heightNum={mobileNavbarHeight()}
      flexDirection="row"
      putSelfCenterHorizontal
      alignItems="center"
      justifyContent="center"
    >
      <Div
        sourceId="AONB_CharetLeft_Black"
        sizeCW={caret.sizeCW}
        marginRightCW={caret.marginRightCW}
        label="Onboarding back button"
        aria-label={trans('Back')}
        hitSlop={cw(caret.marginRightCW)}
        onPress={() => goPreviousPage()}
      />
      <ProgressLine width={width} />
    </Div>
  );
}

function ProgressLine({ width }: { width: number }): ReactElement {
  const { line } = params;
  const percentage = getPercentageProgress();
  return (
    <Div
      role="progressbar"
      aria-label={`${percentage}%`}
      flexDirection="row"
      widthNum={width}
      heightCW={line.heightCW}
      borderRadiusCW={line.radiusCW}
      backgroundColor={line.colorRest}
      overflow="hidden"
    >
      <Div widthNum={(width * percentage) / 100} heightCW={line.heightCW} backgroundColor={line.colorDone} />
    </Div>
  );
}
