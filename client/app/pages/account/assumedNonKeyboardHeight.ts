import { assumedKeyboardHeight } from '@/layout/barHeights';
import { heightLearnScreen } from '@/layout/learnScreen/signColumn';

/** Returns the height left above the keyboard, whether or not it is open yet. */
export function assumedNonKeyboardHeight(): number {
  return heightLearnScreen() - assumedKeyboardHeight();
}
