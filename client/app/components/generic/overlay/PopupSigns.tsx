import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cw } from '@/layout/units';
import type { LanguageUnit } from '@/state/content/LanguageUnit';

const WIDTH_CW = 300;
const MARGIN_TOP_SECOND_CW = 20;

interface PopupSignsProps {
  lu: LanguageUnit;
  secondaryLu: LanguageUnit | null;
}

/** The videos of one or two signs. */
export function PopupSigns({ lu, secondaryLu }: PopupSignsProps): ReactNode {
  const { Box } = globalThis;
  if (!Box) return null;
  const width = cw(WIDTH_CW);
  return (
    <View>
      <Box languageUnit={lu} width={width} showCaption />
      {secondaryLu && (
        <Box languageUnit={secondaryLu} width={width} showCaption marginTop={cw(MARGIN_TOP_SECOND_CW)} />
      )}
    </View>
  );
}
