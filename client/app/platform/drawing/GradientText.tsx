import MaskedView from '@react-native-masked-view/masked-view';
import type { ReactElement } from 'react';
import { Text, type TextStyle } from 'react-native';
import { Gradient, type GradientDescription } from './Gradient';

export interface GradientTextProps extends GradientDescription {
  text: string;
  style?: TextStyle;
  maxFontSizeMultiplier?: number;
}

/** A text whose letters are cut out of a gradient. */
export function GradientText({
  text,
  style,
  maxFontSizeMultiplier,
  ...gradient
}: GradientTextProps): ReactElement {
  const textProps = { children: text, maxFontSizeMultiplier, textBreakStrategy: 'simple' } as const;
  return (
    <MaskedView maskElement={<Text {...textProps} style={style} />}>
      <Gradient {...gradient}>
        <Text {...textProps} style={[style, { opacity: 0 }]} />
      </Gradient>
    </MaskedView>
  );
}
