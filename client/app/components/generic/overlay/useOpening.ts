import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { build } from '@/platform/build';
import { motion } from '@/platform/motion';

const OPENING_MS = 260;
const CLOSING_MS = 180;

interface Opening<Content> {
  /** What to draw: the content, and for a moment still the one that has gone. */
  shown: Content | null;
  /** Another one for each content, so that none takes over the state or the focus of the one before. */
  key: number;
  /** How far it is open, from 0 to 1. */
  progress: Animated.Value;
}

/** Lets an overlay come and go smoothly, or at once for those who want less motion. */
export function useOpening<Content>(content: Content | null): Opening<Content> {
  const [{ shown, key }, setLatest] = useState({ shown: content, key: 0 });
  const progress = useRef(new Animated.Value(0)).current;
  const isOpen = content !== null;
  if (isOpen && content !== shown) setLatest({ shown: content, key: key + 1 });

  useEffect(() => {
    const forget = () => setLatest((latest) => ({ ...latest, shown: null }));
    const end = isOpen ? 1 : 0;
    if (motion.isReduced) {
      progress.setValue(end);
      if (!isOpen) forget();
      return;
    }
    const movement = Animated.timing(progress, {
      toValue: end,
      duration: isOpen ? OPENING_MS : CLOSING_MS,
      easing: isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: !build.isWeb,
    });
    movement.start(({ finished }) => {
      if (finished && !isOpen) forget();
    });
    return () => movement.stop();
  }, [isOpen, progress]);

  return { shown, key, progress };
}
