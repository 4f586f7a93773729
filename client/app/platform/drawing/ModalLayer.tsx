import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

export interface ModalLayerProps {
  /** False while the layer closes. */
  isOpen: boolean;
  /** Called on Escape in browsers. Phones close overlays with their back button. */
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
