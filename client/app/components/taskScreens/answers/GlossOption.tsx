import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { VerdictBadge } from '@/components/signBox/layers/VerdictIcon';
import { glossOptionParams } from '@/layout/answers/optionParams';
import { getGlossOptionHeightCW, getGlossOptionWidth } from '@/layout/answers/optionSizes';
import { widthMainLearnContent } from '@/layout/units';
import type { AnswerLook } from './answerState';

interface GlossOptionProps {
  text: string;
  look?: AnswerLook | 'hole';
  /** Scale factor. */
  sf?: number;
}

/** The hole that a picked chip leaves. It has the chip's size, so that nothing moves. */
const hole = { borderColor: '#f0f0f0', textColor: 'transparent', backgroundColor: '#f0f0f0' };

/** The chip with the gloss of one sign. */
export function GlossOption({ text, look = 'default', sf = 1 }: GlossOptionProps): ReactElement {
  const params = glossOptionParams;
  const colors = look === 'hole' ? hole : params[look];
  const width = getGlossOptionWidth({ text, sf, includeHorizontalMargins: false });
  return (
    <Div
      dataSet={{ look }}
      // A minimum, because users can increase the letter spacing in browsers
      minWidthNum={Math.min(width, widthMainLearnContent())}
      maxWidthNum={widthMainLearnContent()}
      paddingHorizontalCW={(params.paddingHorizontalCW * sf) / 2}
      heightCW={getGlossOptionHeightCW(sf)}
      borderRadiusCW={params.borderRadiusCW * sf}
      borderWidthCW={params.borderWidthCW * sf}
      borderColor={colors.borderColor}
      backgroundColor={colors.backgroundColor}
      putContentCenter
      aria-hidden={look === 'hole' ? true : undefined}
    >
      <Div
        text={text}
        fontSizeFS={params.fontSizeFS * sf}
        boldLevel={look === 'selected' ? 3 : 2}
        color={colors.textColor}
        numberOfLines={1}
        textAlignCenter
      />
      <VerdictBadge look={look} />
    </Div>
  );
}
