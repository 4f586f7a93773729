import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { VerdictBadge } from '@/components/signBox/layers/VerdictIcon';
import { textOptionParams } from '@/layout/answers/optionParams';
import { getTextOptionFitWidth } from '@/layout/answers/optionSizes';
import type { AnswerLook } from './answerState';

interface TextOptionFitProps {
  text: string;
  look?: AnswerLook;
}

/** A text option as wide as its text. */
export function TextOptionFit({ text, look = 'default' }: TextOptionFitProps): ReactElement {
  const params = textOptionParams;
  const { borderColor, backgroundColor, textColor } = params[look];
  return (
    <Div
      dataSet={{ look }}
      // A minimum, because users can increase the letter spacing in browsers
      minWidthNum={getTextOptionFitWidth({ text, includeHorizontalMargins: false })}
      paddingHorizontalCW={params.paddingHorizontalCW / 2}
      heightCW={params.heightCW}
      borderRadiusCW={params.heightCW / 2}
      borderWidthCW={params.borderWidthCW}
      borderColor={borderColor}
      backgroundColor={backgroundColor}
      putContentCenter
    >
      <Div
        text={text}
        fontSizeFS={params.fontSizeFS}
        boldLevel={look === 'selected' ? 3 : 2}
        color={textColor}
        marginTopCW={params.marginTopTextCW}
        numberOfLines={1}
        textAlignCenter
      />
      <VerdictBadge look={look} />
    </Div>
  );
}
