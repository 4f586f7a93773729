import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { standardWidth } from '@/layout/units';
import { finishedScreenParams } from './finishedScreenParams';
import { GradientText } from './GradientText';
import { getAdjustedTitleFontSize } from './getAdjustedTitleFontSize';

const params = finishedScreenParams.congratsText;

interface CongratsTextProps {
  variant: keyof typeof params.variants;
  text: string;
  subText?: string;
  marginBottomCW: number;
}

export function CongratsText({ variant, text, subText, marginBottomCW }: CongratsTextProps): ReactElement {
  return (
    <Div makeStandardWidth putContentCenter marginBottomCW={marginBottomCW}>
      <Div role="heading">
        <GradientText
          text={text}
          colors={params.variants[variant].gradientColors}
          fontSizeFS={getAdjustedTitleFontSize(params.fontSizeTitleFS)}
          fontFamily="SemiBold"
          maxFontScale={0}
        />
      </Div>
      {subText && (
        <Div
          text={subText}
          marginTopNum={params.marginTopTextNum}
          fontSizeFS={params.fontSizeSubTextFS}
          lineHeightFS={params.lineHeightSubTextFS}
          color={params.colorSubText}
          textAlignCenter
          balanceLines
          balanceLinesMaxWidthNum={standardWidth()}
        />
      )}
    </Div>
  );
}
