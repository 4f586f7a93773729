import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Div } from '@/components/generic/Div';
import { gradientColors, progressGradient } from './progressLineLook';
import { Samples } from './Samples';

const [width, height] = [260, 14];
const bar = { widthNum: width, heightNum: height, borderRadiusNum: height / 2 };
const [solidColor] = gradientColors.leftRightGradient;
const { gradientAngle } = progressGradient;

/** Shows the gradient of the progress bar, adding one property at a time. */
export function GradientLab(): ReactElement {
  return (
    <Samples
      samples={{
        '1) Solid control (#4BC7E6)': (
          <View style={{ width, height, borderRadius: height / 2, backgroundColor: solidColor }} />
        ),
        '2) Div gradient (no locations/angle)': <Div {...bar} {...gradientColors} />,
        '3) Div gradient (locations [0, 1])': <Div {...bar} {...gradientColors} gradientLocations={[0, 1]} />,
        '4) Div gradient (topBar locations + angle)': <Div {...bar} {...progressGradient} />,
        [`5) Div gradient (angle only: ${gradientAngle})`]: (
          <Div {...bar} {...gradientColors} gradientAngle={gradientAngle} />
        ),
      }}
    />
  );
}
