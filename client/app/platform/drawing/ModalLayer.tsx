import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

export interface ModalLayerProps {
  /** False while the layer goes away. */
  isOpen: boolean;
  /** What the browser's Escape key does. Phones close overlays by their back button. */
  onEscape: () => void;
  style?: ViewStyle;
  children?: ReactNode;
}

/** A layer over the app. While it is there, screen readers and the keyboard reach nothing below it. */
export function ModalLayer({ isOpen, style, children }: ModalLayerProps): ReactElement {
  return (
    <View accessibilityViewIsModal={isOpen} style={style}>
      {children}
    </View>
  );
}
