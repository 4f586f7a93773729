import LottieView from 'lottie-react-native';
import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';

/** The parsed JSON of an animation in the Lottie format. */
export type LottieDocument = {
  v: string;
  /** The program that generated the animation. */
  meta?: { g?: string };
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  layers: unknown[];
  assets?: unknown[];
};

export interface AnimationPlayerHandle {
  play(): void;
}

export interface AnimationPlayerProps {
  document: LottieDocument;
  width: number;
  height: number;
  autoPlay: boolean;
  loop: boolean;
  /** Shows this position, from 0 (first frame) to 1 (last frame), instead of playing. */
  progress?: number;
  /** Called when playback ends. `isCancelled` is true if it was stopped. */
  onEnd?: (isCancelled: boolean) => void;
  ref?: Ref<AnimationPlayerHandle>;
}

/** Plays a vector animation. */
export function AnimationPlayer({
  document,
  width,
  height,
  onEnd,
  ref,
  ...props
}: AnimationPlayerProps): ReactElement {
  const view = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({ play: () => view.current?.play() }), []);
  return (
    <LottieView
      ref={view}
      source={document as never}
      style={{ width, height }}
      onAnimationFinish={onEnd}
      {...props}
    />
  );
}
