import type { ReactElement } from 'react';
import { View } from 'react-native';
import { getSizeToRender } from '@/components/generic/div/fontScaleLimit';
import { getReadableColor } from '@/components/generic/div/getReadableColor';
import { normalizeFontFamilyKey } from '@/components/generic/div/normalizeFontFamilyKey';
import { maxFontScaleDefault } from '@/layout/fontScale';
import { fs } from '@/layout/units';
import { GradientText as PlatformGradientText } from '@/platform/drawing/GradientText';

interface GradientTextProps {
  text: string;
  colors: readonly string[];
  fontSizeFS: number;
  lineHeightFS?: number;
  fontFamily?: string;
  fontWeight?: '500' | '600' | '700';
  textAlign?: 'center' | 'left';
  maxFontScale?: number;
}

/** A text filled with a gradient from left to right. */
export function GradientText({
  text,
  colors,
  fontSizeFS,
  lineHeightFS = fontSizeFS * 1.2,
  fontFamily = 'Regular',
  fontWeight,
  textAlign = 'center',
  maxFontScale = maxFontScaleDefault,
}: GradientTextProps): ReactElement {
  return (
    <View style={{ alignItems: textAlign === 'center' ? 'center' : 'flex-start' }}>
      <PlatformGradientText
        text={text}
        colors={colors.map(getReadableColor)}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        maxFontSizeMultiplier={maxFontScale}
        style={{
          fontSize: getSizeToRender(fs(fontSizeFS), maxFontScale),
          lineHeight: getSizeToRender(fs(lineHeightFS), maxFontScale),
          fontFamily: normalizeFontFamilyKey(fontFamily),
          fontWeight,
          textAlign,
        }}
      />
    </View>
  );
}
