import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { VerdictIcon } from '@/components/signBox/layers/VerdictIcon';
import { textAltOptionParams } from '@/layout/answers/optionParams';
import type { AnswerLook } from './answerState';

interface TextOptionLineProps {
  text: string;
  look?: AnswerLook;
}

/** A text option over the full width, which can have several lines. */
export function TextOptionLine({ text, look = 'default' }: TextOptionLineProps): ReactElement {
  const params = textAltOptionParams;
  const { borderColor, backgroundColor, textColor } = params[look];
  return (
    <Div
      dataSet={{ look }}
      makeStandardWidth
      flexDirection
      alignItems="center"
      borderRadiusCW={params.borderRadiusCW}
      borderWidthCW={params.borderWidthCW}
      borderColor={borderColor}
      backgroundColor={backgroundColor}
      paddingHorizontalCW={params.paddingHorizontalCW}
      paddingVerticalCW={params.paddingVerticalCW}
    >
      <Div
        text={text}
        fontSizeFS={params.fontSizeFS}
        lineHeightFS={params.lineHeightFS}
        color={textColor}
        extraStyleParams={{ flex: 1 }}
      />
      <Div
        widthCW={params.iconSizeCW}
        heightCW={params.iconSizeCW}
        marginLeftCW={params.iconMarginLeftCW}
        putContentCenter
      >
        {look === 'selected' && <Div sizeCW={8} borderRadiusCW={4} backgroundColor={borderColor} />}
        <VerdictIcon look={look} sizeCW={params.iconSizeCW} />
      </Div>
    </Div>
  );
}
