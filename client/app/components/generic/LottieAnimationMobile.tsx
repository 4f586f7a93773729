import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type AssetId, assets } from '@/assets/assets';
import type { LottieDocument } from '@/platform/AnimationPlayer';
import { AnimationPlayer, type AnimationPlayerHandle } from '@/platform/AnimationPlayer';
import { motion } from '@/platform/motion';

interface LottieAnimationProps {
  sourceId: AssetId;
  widthNum: number;
  /** Follows from the animation's proportions unless given. */
  heightNum?: number;
  loop?: boolean;
  autoPlay?: boolean;
  /** Show the first frame for so long, then play. */
  playAfterMs?: number;
  freezeAtFirstFrame?: boolean;
  lastFrameOnly?: boolean;
}

/** An animation of the asset registry. Whatever decides when it runs starts it afresh when it changes. */
export function LottieAnimationMobile(props: LottieAnimationProps): ReactElement {
  const { sourceId, playAfterMs, freezeAtFirstFrame, lastFrameOnly } = props;
  return <Run key={[sourceId, playAfterMs, freezeAtFirstFrame, lastFrameOnly].join()} {...props} />;
}

function Run(props: LottieAnimationProps): ReactElement {
  const { sourceId, widthNum, heightNum, playAfterMs, autoPlay = true } = props;
  if (!widthNum) throw new Error('!width lottie');
  // Who wants less motion sees a loop at rest, and where a single run leads to.
  const lastFrameOnly = props.lastFrameOnly || (motion.isReduced && props.loop === false);
  const isFrozen = props.freezeAtFirstFrame || (motion.isReduced && !lastFrameOnly);
  const isStill = lastFrameOnly || isFrozen;
  const isDelayed = playAfterMs !== undefined;

  const player = useRef<AnimationPlayerHandle>(null);
  const [phase, setPhase] = useState<'waiting' | 'running' | 'finished'>(isDelayed ? 'waiting' : 'running');

  useEffect(() => {
    if (phase !== 'waiting' || isStill) return;
    const timer = setTimeout(() => setPhase('running'), playAfterMs);
    return () => clearTimeout(timer);
  }, [phase, isStill, playAfterMs]);

  // The player may start only once it has been told to leave the first frame.
  useEffect(() => {
    if (phase === 'running' && isDelayed && !isStill) player.current?.play();
  }, [phase, isDelayed, isStill]);

  function getProgress(): number | undefined {
    if (lastFrameOnly) return 1;
    if (!isDelayed && !isFrozen) return undefined;
    if (phase === 'finished') return 1;
    return isFrozen || phase === 'waiting' ? 0 : undefined;
  }

  return (
    <AnimationPlayer
      ref={player}
      document={getDocument(sourceId)}
      width={widthNum}
      height={heightNum || getHeight(sourceId, widthNum)}
      autoPlay={autoPlay && !isDelayed && !isStill}
      loop={!lastFrameOnly && (props.loop ?? true)}
      progress={getProgress()}
      onEnd={(isCancelled) => {
        if (!isCancelled && props.loop === false) setPhase('finished');
      }}
    />
  );
}

function getDocument(sourceId: AssetId): LottieDocument {
  const load = assets.assets[sourceId]?.s;
  if (!load) throw new Error(`cd6424cac6 ${sourceId}`);
  return load() as LottieDocument;
}

function getHeight(sourceId: AssetId, width: number): number {
  const { w, h } = assets.assets[sourceId]!;
  if (!w || !h) throw new Error(`!wOrH lottie ${sourceId}`);
  return (width * h) / w;
}
