import { buttonWidth, cw } from '@/layout/units';
import { screen } from '@/platform/device/screen';
import { buttonParams } from './buttonParams';

const SHARE_OF_BOTTOM_INSET = 0.3;

/** All results are pixels. */
export function buttonHeight(): number {
  return buttonWidth() * buttonParams.button.heightToWidth;
}

export function distanceBetweenTwoButtons(): number {
  return cw(10);
}

/** Margin under the lowest button of a page. */
export function distanceButtonsToScreenBottom(): number {
  return cw(24) + SHARE_OF_BOTTOM_INSET * screen.insets.bottom;
}
