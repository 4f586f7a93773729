import type { ReactElement } from 'react';
import { Div, type DivProps } from '@/components/generic/Div';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { Caption } from './Caption';

const box: DivProps = { widthNum: 220, heightNum: 56, putContentCenter: true, borderRadiusNum: 12 };

const examples: [string, DivProps][] = [
  ['border', { ...box, borderColor: '#4BC7E6', borderWidthNum: 2 }],
  ['top border only', { ...box, borderRadiusNum: 0, borderColor: '#4BC7E6', includeTopBorder: true }],
  ['rounded at the top', { ...box, borderRadiusNum: undefined, borderRadiusTopNum: 20, makeBlue: true }],
  [
    'leftRightGradient',
    { ...box, leftRightGradient: ['#4BC7E6', '#FFCC66'], paddingNum: 8, marginTopNum: 4 },
  ],
  ['topDownGradient', { ...box, topDownGradient: ['#4BC7E6', '#FFCC66'] }],
  ['gradient with an angle', { ...box, leftRightGradient: ['#4BC7E6', '#FFCC66'], gradientAngle: 292 }],
  [
    'gradient border',
    { ...box, borderWidthNum: 4, borderGradient: ['#4BC7E6', '#FFCC66'], backgroundColor: 'white' },
  ],
  ['drop-up shadow', { ...box, shadowType: 'DROP-UP', backgroundColor: 'white' }],
  ['pressable', { ...box, makeYellow: true, onPress: () => {} }],
];

export function Boxes(): ReactElement {
  return (
    <>
      {examples.map(([name, props]) => (
        <Caption key={name} text={name}>
          <Div {...props}>
            <Div text={name} />
          </Div>
        </Caption>
      ))}
      <Caption text="pictures: raster, SVG, address, fitted, round" />
      <Div flexDirection gapNum={12} alignItems="center">
        <Div sourceId="Illustration_DogHead_Curious" widthNum={60} />
        <Div sourceId="Accuracy" heightNum={40} />
        <Div
          source={
            '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"><circle cx="1" cy="1" r="1"/></svg>'
          }
          sizeNum={40}
        />
        <Div sourceId="Illustration_Dog_Sad" widthNum={100} maxHeightNum={40} backgroundColor="#e0f8ff" />
        <Div sourceId="Illustration_DogHead_Curious" sizeNum={48} makeRound backgroundColor="#ffdf87" />
      </Div>
      <Caption text="a picture in the background" />
      <Div
        sourceId="Illustration_Dog_Sad"
        putImageAsBackground
        widthNum={160}
        heightNum={100}
        putContentBottom
      >
        <Div text="over the picture" backgroundColor="white" />
      </Div>
      <Caption text="moved to the right end, to the left end" />
      <Div widthNum={300} makeGreen>
        <Div text="putSelfLeft" putSelfLeft />
        <Div text="putSelfRight" putSelfRight />
      </Div>
      <Caption text="scrolls within 80 pixels, from the third row on" />
      <Div makeScrollable heightNum={80} widthNum={220} makeWhite contentOffset={{ x: 0, y: 60 }}>
        {Array.from({ length: 12 }, (_, index) => (
          <Div key={String(index)} text={`Row ${index + 1}`} paddingVerticalNum={6} />
        ))}
      </Div>
      <Caption text="says when it comes into sight" />
      <Div onInside={() => setFlashMessage('Came into sight', 3000)} stopChecksWhenInside>
        <Div text="Here I am" />
      </Div>
    </>
  );
}
