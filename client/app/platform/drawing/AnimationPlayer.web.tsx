import { type ReactElement, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { AnimationPlayerProps } from './AnimationPlayer';
import { drawAnimation, MADE_HERE } from './drawAnimation.web';
import { LottiePlayer } from './LottiePlayer.web';
import { runInView } from './runInView.web';

export function AnimationPlayer(props: AnimationPlayerProps): ReactElement {
  const Player = props.document.meta?.g === MADE_HERE ? OwnAnimationPlayer : LottiePlayer;
  return <Player {...props} />;
}

function OwnAnimationPlayer(props: AnimationPlayerProps): ReactElement {
  const { document, width, height, loop, progress, ref } = props;
  const box = useRef<HTMLDivElement>(null);
  const play = useRef(() => {});
  const latest = useRef(props);
  latest.current = props;

  useLayoutEffect(() => {
    const { picture, runs, ms } = drawAnimation(document, loop);
    box.current!.replaceChildren(picture);
    runs[0]?.addEventListener('finish', () => latest.current.onEnd?.(false));

    const all = {
      play: () => {
        for (const run of runs) run.play();
      },
      pause: () => {
        for (const run of runs) run.pause();
      },
    };
    let endWatch: (() => void) | undefined;
    play.current = () => {
      if (loop) endWatch ??= runInView(box.current!, all);
      else all.play();
    };
    if (progress !== undefined) for (const run of runs) run.currentTime = progress * ms;
    else if (latest.current.autoPlay) play.current();

    return () => {
      endWatch?.();
      for (const run of runs) run.cancel();
    };
  }, [document, loop, progress]);

  useImperativeHandle(ref, () => ({ play: () => play.current() }), []);

  return <div ref={box} aria-hidden="true" style={{ width, height }} />;
}
