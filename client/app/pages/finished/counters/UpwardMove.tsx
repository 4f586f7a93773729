import { type ReactElement, type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { build } from '@/platform/device/build';
import { motion } from '@/platform/device/motion';

interface UpwardMoveProps {
  /** Distance in pixels. */
  upwardMoveNum: number;
  durationMs: number;
  delayMs?: number;
  children: ReactNode;
}

/** Moves its child up a little, once. */
export function UpwardMove({ upwardMoveNum, durationMs, delayMs, children }: UpwardMoveProps): ReactElement {
  const offset = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!upwardMoveNum) return;
    const move = Animated.timing(offset, {
      toValue: -upwardMoveNum,
      duration: motion.isReduced ? 0 : durationMs,
      delay: delayMs,
      easing: Easing.out(Easing.quad),
      useNativeDriver: !build.isWeb,
    });
    move.start();
    return () => move.stop();
  }, [offset, upwardMoveNum, durationMs, delayMs]);
  return <Animated.View style={{ transform: [{ translateY: offset }] }}>{children}</Animated.View>;
}
