import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { SplitIntoLines } from '@/components/generic/text/SplitIntoLines';
import { SplitIntoLines_Preferably2 } from '@/components/generic/text/SplitIntoLines_Preferably2';
import { buttonWidth, fs } from '@/layout/units';
import { GradientText } from '@/platform/drawing/GradientText';
import { addStyledText, addUrl } from '@/texts/textSections';
import { Caption } from './Caption';

const sentence = 'Learn to talk with your Deaf friends, one sign at a time';

export function Texts(): ReactElement {
  return (
    <>
      <Caption text="bold levels 1 to 5" />
      {[1, 2, 2.5, 3, 3.5, 4, 4.5, 5].map((level) => (
        <Div key={level} text={`Level ${level}: Hamburgefonstiv`} boldLevel={level} fontSizeFS={18} />
      ))}
      <Caption text="sections: bold, coloured, struck through, a link" />
      <Div
        widthNum={buttonWidth()}
        text={[
          'Plain, ',
          addStyledText('bold', 5),
          ', ',
          addStyledText('blue', 3, '#0C8DAE'),
          ', ',
          addStyledText('gone', 2, 'grey', true),
          ' and ',
          addUrl('a link', 'https://example.org', 'underline'),
        ]}
      />
      <Caption text="balanceLines, and the same text without" />
      <Div text={sentence} widthNum={buttonWidth()} fontSizeFS={18} textAlignCenter balanceLines />
      <Div text={sentence} widthNum={buttonWidth()} fontSizeFS={18} textAlignCenter marginTopNum={8} />
      <Caption text="one line at most" />
      <Div text={`${sentence}. ${sentence}.`} widthNum={buttonWidth()} numberOfLines={1} />
      <Caption text="SplitIntoLines" />
      <SplitIntoLines
        text={sentence}
        fontSize={fs(22)}
        lineHeight={fs(28)}
        maxWidth={buttonWidth()}
        color="#0C8DAE"
        textAlign="center"
        sf3Lines={0.78}
      />
      <Caption text="SplitIntoLines_Preferably2" />
      <SplitIntoLines_Preferably2
        text={sentence}
        fontSize={fs(24)}
        maxWidth={buttonWidth()}
        maxPercentReduction={0.25}
        color="#0C8DAE"
        textAlign="center"
      />
      <Caption text="GradientText" />
      <GradientText
        text="12 day streak"
        colors={['#4BC7E6', '#FFCC66']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={{ fontSize: fs(32), fontFamily: 'Bold' }}
      />
    </>
  );
}
