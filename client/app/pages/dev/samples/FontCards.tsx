import { type ReactElement, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Div } from '@/components/generic/Div';
import { getBoldLevelCombo } from '@/texts/textSections';

const SAMPLE_TEXT = 'Sphinx of black quartz, judge my vow 0123456789';
const SAMPLE_SIZE = 22;
const boldLevels = [1, 2, 2.5, 3, 3.5, 4, 4.5, 5];

const cardParams = {
  backgroundColor: 'white',
  borderWidthNum: 1,
  borderColor: '#E6E6E6',
  borderRadiusNum: 10,
  paddingNum: 12,
  marginTopNum: 10,
};

/** Shows the width of a text in each font. */
export function FontCards(): ReactElement {
  return (
    <>
      {boldLevels.map((boldLevel) => (
        <FontCard key={boldLevel} boldLevel={boldLevel} />
      ))}
    </>
  );
}

function FontCard({ boldLevel }: { boldLevel: number }): ReactElement | null {
  const [width, setWidth] = useState(0);
  const combo = getBoldLevelCombo(boldLevel);
  if (!combo) return null;
  const { fontFamily, fontWeight } = combo;
  const facts = { boldLevel, fontFamily, fontWeight, width: width ? `${Math.round(width)}px` : '...' };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.width) setWidth(nativeEvent.layout.width);
  };
  return (
    <Div {...cardParams}>
      {Object.entries(facts).map(([name, value]) => (
        <Div key={name} text={`*${name}:* ${value}`} boldLevelHighlightedSegments={4} fontSizeNum={12} />
      ))}
      <Div makeScrollable horizontallyScrollable alignItems="flex-start">
        <Div
          text={SAMPLE_TEXT}
          fontFamily={fontFamily}
          fontWeight={fontWeight}
          fontSizeNum={SAMPLE_SIZE}
          noWrap
          onLayout={onLayout}
        />
      </Div>
    </Div>
  );
}
