import { settings } from '@/state/core/settings';
import { getLogStr } from '@/state/logging/getLogStr';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';
import { getSignState } from '@/state/signs/playing/getSignState';
import type { SignState } from '@/state/signs/playing/SignState';
import { getStats, type PlayerCounts } from '@/state/signs/playing/videoPlayerStats';
import type { SignLayerProps } from '../BoxProps';

const VIDEO = 'SIGN-MP4-VIDEO';
const MAX_SOURCE_LENGTH = 42;
const MAX_PATH_LENGTH = 36;
const MAX_CHECK_LENGTH = 80;

const keepEnd = (text: string, maxLength: number) =>
  text.length > maxLength ? `...${text.slice(3 - maxLength)}` : text;
const keepStart = (text: string, maxLength: number) =>
  text.length > maxLength ? `${text.slice(0, maxLength - 3)}...` : text;

/** Returns why a sign plays or doesn't: its video source and the state of its player. */
export function describeSignBox(
  { languageUnit, videoId }: Pick<SignLayerProps, 'languageUnit' | 'videoId'>,
  fileCheckResult: string | null,
): string {
  const signState = getSignState(videoId, true);
  const path = getFilePath(VIDEO, videoId);
  const lines = [
    `lib: expo-video | dontUseDL: ${settings.dontUseDownloadedVideos ? 'Y' : 'N'}`,
    `📼 ${getLoadState(languageUnit, videoId)}`,
    signState && getLogStr(signState),
    signState && `src: ${getSource(signState)}`,
    path && `path: ${keepEnd(path, MAX_PATH_LENGTH)}`,
    fileCheckResult && `check: ${keepStart(fileCheckResult, MAX_CHECK_LENGTH)}`,
    describePlayer(videoId),
    `🔄 VideoLib all: ${toCountText(getStats('VideoLib'))}`,
  ];
  return lines.filter(Boolean).join('\n');
}

/** Returns the download state, which is recorded under the LU's id or the video's. */
function getLoadState(lu: SignLayerProps['languageUnit'], videoId: string): string {
  const [isLoaded, isVideoLoaded] = [getIfLoaded(VIDEO, lu), getIfLoaded(VIDEO, videoId)];
  const ofSign = isLoaded ? 'loaded(lu) 🟢' : 'not-loaded(lu) 🔘';
  const ofVideo = isVideoLoaded ? ' loaded(vid) 🟢' : ' not-loaded(vid) 🔘';
  const state = getPreloadedAssetFun(VIDEO, lu) ? 'pre-loaded 🟢' : ofSign;
  return isLoaded === isVideoLoaded ? state : state + ofVideo;
}

function getSource(signState: SignState): string {
  try {
    const source = signState.getVideoSource();
    const { uri } = Object(source) as { uri?: string };
    return keepEnd(uri ?? String(source), MAX_SOURCE_LENGTH);
  } catch (error) {
    return `ERROR ${(error as Error | null)?.message || error}`;
  }
}

const toCountText = ({ mounts, unmounts, renders }: PlayerCounts) => `m${mounts} u${unmounts} r${renders}`;

function describePlayer(videoId: string): string | null {
  const ofVideo = getStats('VideoLib', videoId);
  if (!ofVideo) return null;
  const { lastMountAt, lastUnmountAt } = ofVideo;
  const lifeSeconds = (lastUnmountAt - lastMountAt) / 1000;
  const life = lastMountAt && lifeSeconds > 0 ? ` (last alive ${lifeSeconds.toFixed(1)}s)` : '';
  return `🔄 VideoLib this vid: ${toCountText(ofVideo)}${life}`;
}
