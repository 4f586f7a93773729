import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTopics } from '@/components/generic/useTopics';
import { Video, type VideoBuffer, type VideoSource } from '@/platform/video/Video';
import { getLUFromVideoId } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { SignState } from '@/state/signs/playing/SignState';

/** Maximum number of players, because some phones support only a few. */
const MOST_VIDEOS = 5;
const buffer: VideoBuffer = {
  minBufferMs: 15_000,
  maxBufferMs: 50_000,
  bufferForPlaybackMs: 2500,
  bufferForPlaybackAfterRebufferMs: 5000,
};

/** Loads the sign videos of `gState.videosToPreload` in players that nobody sees. */
export function VideoPreloader(): ReactNode {
  useTopics('PRELOAD_VIDEOS');
  try {
    const videoIds = gState.videosToPreload.slice(0, MOST_VIDEOS);
    if (videoIds.length === 0) return null;
    return (
      <View
        style={{ position: 'absolute', top: -100, left: -100, width: 1, height: 1, opacity: 0 }}
        pointerEvents="none"
      >
        {videoIds.map(renderHiddenPlayer)}
      </View>
    );
  } catch (error) {
    console.log('VideoPreloader error', error);
    return null;
  }
}

function renderHiddenPlayer(videoId: string): ReactNode {
  const lu = getLUFromVideoId(videoId);
  // Created only to choose the source, so it is not registered in `gState.signStates`
  const source = lu && new SignState({ videoId, lu, playOnce: true, dontAutoplay: true }).getVideoSource();
  if (!source) return null;
  return (
    <Video key={videoId} source={addBuffer(source)} paused muted width={1} height={1} resizeMode="contain" />
  );
}

function addBuffer(source: VideoSource): VideoSource {
  return typeof source === 'object' ? { ...source, buffer } : source;
}
