import type { ReactElement } from 'react';
import { Animated } from 'react-native';
import { Clickable } from '../Clickable';

interface OverlayBackdropProps {
  color: string;
  /** How far the overlay is open, from 0 to 1. */
  progress: Animated.Value;
  onPress: () => void;
}

/** Dims the page below an overlay, and handles presses beside the overlay. */
export function OverlayBackdrop({ color, progress, onPress }: OverlayBackdropProps): ReactElement {
  return (
    <Animated.View style={{ position: 'absolute', inset: 0, backgroundColor: color, opacity: progress }}>
      <Clickable role="none" focusable={false} activeOpacity={1} onPress={onPress} style={{ flexGrow: 1 }} />
    </Animated.View>
  );
}
