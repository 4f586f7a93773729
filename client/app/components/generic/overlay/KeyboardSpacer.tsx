import type { ReactNode } from 'react';
import { View } from 'react-native';
import { assumedKeyboardHeight } from '@/layout/barHeights';
import { gState } from '@/state/core/gState';

/** Keeps what stands above it clear of the open keyboard. */
export function KeyboardSpacer(): ReactNode {
  return gState.keyboardIsOpened ? <View style={{ height: assumedKeyboardHeight() }} /> : null;
}
