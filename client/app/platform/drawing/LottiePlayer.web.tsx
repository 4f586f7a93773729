import type { AnimationItem } from 'lottie-web';
import { type ReactElement, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { AnimationPlayerProps } from './AnimationPlayer';
import { runInView } from './runInView.web';

/** Plays any Lottie animation. Its engine is loaded when the first one is shown. */
export function LottiePlayer(props: AnimationPlayerProps): ReactElement {
  const { document, width, height, loop, progress, ref } = props;
  const box = useRef<HTMLDivElement>(null);
  const [isToPlay, setIsToPlay] = useState(props.autoPlay);
  const [run, setRun] = useState<AnimationItem>();
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    let isGone = false;
    let item: AnimationItem | undefined;
    import('lottie-web/build/player/lottie_light').then(
      ({ default: engine }) => {
        if (isGone) return;
        // The engine modifies its input
        const animationData = structuredClone(document);
        item = engine.loadAnimation({ container: box.current!, animationData, loop, autoplay: false });
        item.addEventListener('complete', () => latest.current.onEnd?.(false));
        setRun(item);
      },
      (error) => report('LottiePlayer', error),
    );
    return () => {
      isGone = true;
      item?.destroy();
    };
  }, [document, loop]);

  useEffect(() => {
    if (progress !== undefined) run?.goToAndStop(progress * (run.totalFrames - 1), true);
    else if (run && isToPlay) return runInView(box.current!, run);
  }, [run, isToPlay, progress]);

  useImperativeHandle(ref, () => ({ play: () => setIsToPlay(true) }), []);

  return <div ref={box} aria-hidden="true" style={{ width, height }} />;
}
