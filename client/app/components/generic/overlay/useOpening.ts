import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { build } from '@/platform/device/build';
import { motion } from '@/platform/device/motion';

const OPENING_MS = 260;
const CLOSING_MS = 180;

interface Opening<Content> {
  /** The content to render. While the overlay closes, this is the last content, because the state no longer has it. */
  content: Content | null;
  /** Changes with each overlay, so that none inherits the state or the focus of the previous one. */
  key: number;
  /** How far the overlay is open, from 0 to 1. */
  progress: Animated.Value;
}

/** Animates an overlay in and out, unless motion is reduced. The overlay is open while `thing` is set. */
export function useOpening<Content>(thing: unknown, render: () => Content): Opening<Content> {
  const isOpen = Boolean(thing);
  const [latest, setLatest] = useState({ thing, key: 0 });
  if (isOpen && thing !== latest.thing) setLatest({ thing, key: latest.key + 1 });
  const content = useRef<Content>(null);
  if (isOpen) content.current = render();
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const forget = () => setLatest(({ key }) => ({ thing: null, key }));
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

  return { content: latest.thing ? content.current : null, key: latest.key, progress };
}
