import type { ReactNode } from 'react';
import { View } from 'react-native';
import { assumedKeyboardHeight } from '@/layout/barHeights';
import { build } from '@/platform/device/build';
import { screen } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';

/** Keeps content above the open keyboard. Android doesn't include the system bar in the keyboard's height. */
export function KeyboardSpacer(): ReactNode {
  if (!gState.keyboardIsOpened) return null;
  const barHeight = build.isAndroid ? screen.insets.bottom : 0;
  return <View style={{ height: assumedKeyboardHeight() + barHeight }} />;
}
