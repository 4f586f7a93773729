import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { cw } from '@/layout/units';

interface CheckboxProps {
  isSelected: boolean;
  /** Pixels. */
  marginLeft?: number;
  marginRight?: number;
}

const MARGIN_CW = 16;

/** Only the picture of a checkbox: its parent handles presses and screen readers. */
export function Checkbox({ isSelected, marginLeft, marginRight }: CheckboxProps): ReactElement {
  return (
    <Div
      sizeCW={24}
      borderRadiusCW={4}
      borderWidthNum={borderWidth375(2)}
      borderColor={isSelected ? '#7CE0E7' : '#D5D7DA'}
      backgroundColor="white"
      marginLeftNum={marginLeft ?? cw(MARGIN_CW)}
      marginRightNum={marginRight ?? cw(MARGIN_CW)}
      putContentCenter
    >
      {isSelected && (
        <Div sourceId="TaskAsset_WordButtonCheckmark" sizeCW={20} marginTopCW={0.6} marginRightCW={0.5} />
      )}
    </Div>
  );
}

/** Returns a border width that grows with the screen, but stays visible on small ones. */
export function borderWidth375(width: number): number {
  return Math.max(cw(width), Math.min(width, 1));
}
