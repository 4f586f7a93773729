// In a browser, the player needs what this sets up, but doesn't ask for it.
import 'expo-modules-core';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ReactElement, useEffect } from 'react';
import { onAppStateChange } from '@/platform/device/appState';
import { motion } from '@/platform/device/motion';

interface LoopingVideoProps {
  /** What `require` gives for a video file. */
  source: number | string;
  width: number;
  height: number;
}

/** A silent video that starts by itself and never ends. Who wants less motion sees its first picture. */
export function LoopingVideo({ source, width, height }: LoopingVideoProps): ReactElement {
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.muted = true;
    created.keepScreenOnWhilePlaying = false;
    if (!motion.isReduced) created.play();
  });
  // The system pauses it when the learner leaves the app
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active' && !motion.isReduced) player.play();
      }),
    [player],
  );
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="contain"
      surfaceType="textureView"
      style={{ width, height }}
    />
  );
}
