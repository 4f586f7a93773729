import { assumedKeyboardHeight } from '@/layout/barHeights';
import { getAvailableHeight } from '@/layout/units';

/** Returns the height left above the keyboard, whether or not it is open yet. */
export function assumedNonKeyboardHeight(): number {
  return getAvailableHeight() - assumedKeyboardHeight();
}
