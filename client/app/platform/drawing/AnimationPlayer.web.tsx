import type { AnimationItem } from 'lottie-web';
import { type ReactElement, useEffect, useImperativeHandle, useRef } from 'react';
import type { AnimationPlayerProps } from './AnimationPlayer';
import { runInView } from './runInView.web';

/** The engine is fetched, from the app's own files, when the first animation shows. */
async function startAnimation(options: object): Promise<AnimationItem> {
  const { default: engine } = await import('lottie-web/build/player/lottie_light');
  return engine.loadAnimation(options as never);
}

function hold(animation: AnimationItem, progress: number): void {
  animation.goToAndStop(progress * (animation.totalFrames - 1), true);
}

function play(animation: AnimationItem, box: Element): void {
  animation.play();
  if (animation.loop) animation.addEventListener('destroy', runInView(box, animation));
}

export function AnimationPlayer(props: AnimationPlayerProps): ReactElement {
  const { document, width, height, loop, progress, ref } = props;
  const box = useRef<HTMLDivElement>(null);
  const animation = useRef<AnimationItem>(null);
  /** Asked to play before the engine was there. */
  const shallPlay = useRef(false);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    let isGone = false;
    const { autoPlay } = latest.current;
    const container = box.current!;
    startAnimation({
      container,
      renderer: 'svg',
      loop: latest.current.loop,
      autoplay: false,
      // The engine writes into the document.
      animationData: structuredClone(document),
    }).then(
      (started) => {
        if (isGone) return started.destroy();
        animation.current = started;
        started.addEventListener('complete', () => latest.current.onEnd?.(false));
        if (latest.current.progress !== undefined) hold(started, latest.current.progress);
        else if (autoPlay || shallPlay.current) play(started, container);
      },
      (error) => report('AnimationPlayer', error),
    );
    return () => {
      isGone = true;
      animation.current?.destroy();
      animation.current = null;
    };
  }, [document]);

  useEffect(() => {
    if (progress !== undefined && animation.current) hold(animation.current, progress);
  }, [progress]);

  useEffect(() => {
    animation.current?.setLoop(loop);
  }, [loop]);

  useImperativeHandle(ref, () => ({
    play: () => {
      shallPlay.current = true;
      if (animation.current && box.current) play(animation.current, box.current);
    },
  }));

  return <div ref={box} aria-hidden="true" style={{ width, height }} />;
}
