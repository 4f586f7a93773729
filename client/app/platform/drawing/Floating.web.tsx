import { type ReactElement, useEffect, useRef } from 'react';
import { motion } from '@/platform/device/motion';
import type { FloatingProps } from './Floating';
import { runInView } from './runInView.web';

const easeInOutSine = 'cubic-bezier(0.37, 0, 0.63, 1)';

export function Floating({ height, upMs, downMs, children }: FloatingProps): ReactElement {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (motion.isReduced) return;
    const duration = upMs + downMs;
    const float = box.current!.animate(
      {
        transform: ['none', `translateY(${-height}px)`, 'none'],
        offset: [0, upMs / duration, 1],
        easing: easeInOutSine,
      },
      { duration, iterations: Number.POSITIVE_INFINITY },
    );
    const endWatch = runInView(box.current!, float);
    return () => {
      endWatch();
      float.cancel();
    };
  }, [height, upMs, downMs]);
  return <div ref={box}>{children}</div>;
}
