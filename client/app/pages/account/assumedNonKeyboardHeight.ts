import { assumedKeyboardHeight } from '@/layout/barHeights';
import { getAvailableHeight } from '@/layout/units';

/** Over the keyboard, which may be open or about to open. */
export function assumedNonKeyboardHeight(): number {
  return getAvailableHeight() - assumedKeyboardHeight();
}
