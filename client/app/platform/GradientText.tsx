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
  const letters = (
    <Text style={style} maxFontSizeMultiplier={maxFontSizeMultiplier}>
      {text}
    </Text>
  );
  return (
    <MaskedView maskElement={letters}>
      <Gradient {...gradient}>
        <Text style={[style, { opacity: 0 }]} maxFontSizeMultiplier={maxFontSizeMultiplier}>
          {text}
        </Text>
      </Gradient>
    </MaskedView>
  );
}
