import type { ReactNode } from 'react';
import { assets } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { cw, screenWidth_native } from '@/layout/units';
import { gState } from '@/state/core/gState';
import type { FlowScreenLottieId } from '@/state/learnFlow/FlowScreen';

export const flowScreenParams = {
  image: {
    widthBaseCW: 327,
    widthBaseMultiplier: 0.95,
    widthMultiplierByLottieId: { Lottie_dogReading: 0.8 } as Partial<Record<FlowScreenLottieId, number>>,
  },
  text: { maxWidthScreenWidthFraction: 0.9, marginTopCW: 48, fontSizeFS: 18 },
};

/** A few kind words between two steps of a lesson. */
export function FlowScreenView(): ReactNode {
  const flowScreen = gState.activeFlowScreen;
  if (!flowScreen) return null;
  const { image, text } = flowScreenParams;
  const lottieId = flowScreen.getLottieId();
  const width =
    cw(image.widthBaseCW) * image.widthBaseMultiplier * (image.widthMultiplierByLottieId[lottieId] ?? 1);
  const height = width / assets.getWidthToHeightRatio(lottieId);
  if (!height) throw new Error(`!wOrH flowScreenLottie ${lottieId}`);
  return (
    <Div putContentCenter>
      <Div sourceId={lottieId} widthNum={width} heightNum={height} />
      <Div
        text={flowScreen.getText()}
        role="heading"
        fontSizeFS={text.fontSizeFS}
        maxWidthNum={screenWidth_native() * text.maxWidthScreenWidthFraction}
        marginTopCW={text.marginTopCW}
        textAlignCenter
        balanceLines
      />
    </Div>
  );
}
