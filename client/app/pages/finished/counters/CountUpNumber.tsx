import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Div, type DivProps } from '@/components/generic/Div';
import { GradientText } from '@/pages/finished/GradientText';
import { motion } from '@/platform/device/motion';
import type { HapticId } from '@/platform/touch/haptics';
import { doHaptic } from '@/state/core/doHaptic';
import { settings } from '@/state/core/settings';

interface CountUpNumberProps extends Omit<DivProps, 'text' | 'textId' | 'fontFamily'> {
  fontFamily?: string;
  to: number;
  from?: number;
  durationMs?: number;
  delayMs?: number;
  suffix?: string;
  format?: (value: number) => string;
  /** Vibrates at every multiple of `hapticEvery`, and more strongly at the end. */
  stepHaptics?: boolean;
  hapticEvery?: number;
  hapticId?: HapticId;
  onComplete?: () => void;
  gradientColors?: readonly string[];
}

/** Counts up to an integer. With reduced motion, shows the result at once. */
export function CountUpNumber({
  to,
  from = 0,
  durationMs = 800,
  delayMs = 0,
  suffix = '',
  format = String,
  stepHaptics = settings.hapticAnimationFinishedScreen,
  hapticEvery = getDefaultHapticEvery(to - from),
  hapticId = 'Selection',
  onComplete,
  gradientColors,
  ...textProps
}: CountUpNumberProps): ReactElement {
  const hasHaptics = settings.hapticAnimationFinishedScreen && stepHaptics;
  const value = useCount({
    from,
    to,
    durationMs,
    delayMs,
    onStep: (step) => {
      if (hasHaptics && step % hapticEvery === 0) doHaptic(hapticId);
    },
    onEnd: () => {
      if (hasHaptics) doHaptic('Success');
      onComplete?.();
    },
  });
  const text = format(value) + suffix;
  if (!gradientColors) return <Div {...textProps} text={text} />;
  const { fontSizeFS = 14, fontFamily, maxFontScale, marginTopCW, marginBottomCW } = textProps;
  return (
    <Div marginTopCW={marginTopCW} marginBottomCW={marginBottomCW}>
      <GradientText
        text={text}
        colors={gradientColors}
        fontSizeFS={fontSizeFS}
        fontFamily={fontFamily}
        maxFontScale={maxFontScale}
      />
    </Div>
  );
}

function getDefaultHapticEvery(steps: number): number {
  if (steps <= 20) return 1;
  if (steps <= 100) return 5;
  return steps <= 300 ? 10 : 20;
}

interface Count {
  from: number;
  to: number;
  durationMs: number;
  delayMs: number;
  onStep: (value: number) => void;
  onEnd: () => void;
}

function useCount(count: Count): number {
  const { from, to, durationMs, delayMs } = count;
  const [value, setValue] = useState(from);
  const latest = useRef(count);
  latest.current = count;

  useEffect(() => {
    if (motion.isReduced) return;
    let frame = 0;
    const timer = setTimeout(() => {
      const startedAt = performance.now();
      let shown = from;
      const draw = () => {
        const progress = durationMs > 0 ? Math.min(1, (performance.now() - startedAt) / durationMs) : 1;
        const next = progress < 1 ? Math.floor(from + (to - from) * progress) : to;
        if (next !== shown) {
          setValue(next);
          if (next > shown) latest.current.onStep(next);
          shown = next;
        }
        if (progress < 1) frame = requestAnimationFrame(draw);
        else latest.current.onEnd();
      };
      draw();
    }, delayMs);
    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [from, to, durationMs, delayMs]);

  return motion.isReduced ? to : value;
}
