import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';

export interface SelectorOption {
  label: string;
  onPress: () => void;
}

interface SelectorProps {
  label: string;
  valueLabel: string;
  currentIndex: number;
  options: SelectorOption[];
}

const FONT_SIZE_FS = 11;

/** A setting with its value. Each press selects the next value. */
export function MiniDropwdown_DevUserThingie(props: SelectorProps): ReactElement {
  const { label, valueLabel, currentIndex, options } = props;
  const onPress = () => options[(currentIndex + 1) % options.length]?.onPress();
  return (
    <Div divId="dMiniDropdownDevUserThingie" marginCW={3}>
      <Div
        divId="dMiniDropdownDevUserThingieHeader"
        onPress={onPress}
        flexDirection
        alignItems="center"
        minHeightCW={28}
        paddingHorizontalCW={8}
        borderRadiusCW={8}
        backgroundColor="#eef2f4"
      >
        <Div divId="dMiniDropdownDevUserThingieLabel" text={label} makeBoldest fontSizeFS={FONT_SIZE_FS} />
        <Div divId="dMiniDropdownDevUserThingieValue" text={`: ${valueLabel}`} fontSizeFS={FONT_SIZE_FS} />
      </Div>
    </Div>
  );
}
