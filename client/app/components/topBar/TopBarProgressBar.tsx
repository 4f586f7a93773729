import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { topBarParams } from '@/layout/barParams';
import { gState } from '@/state/core/gState';
import { getActiveTaskWithStats, getIfToShowProgressBar, getPercentageProgress } from './progress';

const UPDATE_MS = 16;
const TRACK_COLOR = '#E0E0E0';

/** The progress of the lesson, the practice or the task, or the remaining time of a timed task. */
export function TopBarProgressBar(props: { widthNum: number }): ReactNode {
  useTopics(
    'Progress-bar percentage was changed',
    'Entered lesson',
    'MultiMatch-timer-started',
    'MultiMatch-progress-changed',
  );
  const task = getActiveTaskWithStats();
  if (!getIfToShowProgressBar(gState.activeTask)) return null;
  const ownProgress = task?.getDecideProgressBar?.() ? task.getTaskProgress?.() : undefined;
  return (
    <Div flexGrow minWidthNum={1}>
      <TopBarProgressLine
        progress={ownProgress ?? getPercentageProgress() / 100}
        timerDurationMs={task?.isTimedMode?.() ? task.getTimerDurationMs?.() : undefined}
        widthNum={props.widthNum}
      />
    </Div>
  );
}

interface LineProps {
  /** Progress from 0 to 1. */
  progress: number;
  /** Fills the line over this time instead. */
  timerDurationMs?: number;
  widthNum: number;
}

/** The gradient spans the whole track. Progress reveals it from the left. */
export function TopBarProgressLine({ progress, timerDurationMs = 0, widthNum }: LineProps): ReactElement {
  const elapsedFraction = useElapsedFraction(timerDurationMs);
  const filled = timerDurationMs > 0 ? elapsedFraction : Math.min(1, Math.max(0, progress));
  const width = Math.max(0, widthNum);
  const shape = {
    heightCW: topBarParams.heightProgressLineCW,
    borderRadiusCW: topBarParams.heightProgressLineCW / 2,
  };
  return (
    <Div
      {...shape}
      role="progressbar"
      aria-label={`${Math.round(filled * 100)}%`}
      flexGrow
      maxHeightCW={shape.heightCW}
      backgroundColor={TRACK_COLOR}
      overflow="hidden"
    >
      <Div widthNum={width * filled} heightCW={shape.heightCW} overflow="hidden">
        <Div
          {...shape}
          widthNum={width}
          leftRightGradient={[...topBarParams.gradientColors]}
          gradientLocations={[...topBarParams.gradientLocations]}
          gradientAngle={topBarParams.gradientAngle}
        />
      </Div>
    </Div>
  );
}

/** Returns the elapsed fraction of the duration, from 0 to 1. Restarts when the duration changes. */
function useElapsedFraction(durationMs: number): number {
  const [fraction, setFraction] = useState(0);
  useEffect(() => {
    setFraction(0);
    if (durationMs <= 0) return;
    const startedAt = Date.now();
    const timer = setInterval(() => {
      const elapsed = Math.min(1, (Date.now() - startedAt) / durationMs);
      setFraction(elapsed);
      if (elapsed === 1) clearInterval(timer);
    }, UPDATE_MS);
    return () => clearInterval(timer);
  }, [durationMs]);
  return fraction;
}
