import type { ReactElement, ReactNode } from 'react';
import { Box } from '@/components/signBox/Box';
import type { BoxProps } from '@/components/signBox/BoxProps';
import { cw } from '@/layout/units';
import { getLUFromVideoId } from '@/state/content/languageUnits';
import { formatTime } from '../formatTime';
import { Line, Panel } from '../Panel';
import { useRerenderEvery } from '../useRerenderEvery';
import { videoTestParams as params } from '../videoTestParams';
import { getVideoInfo, type VideoInfo } from './getVideoInfo';

const REDRAW_MS = 500;
const size = { widthCW: 323, heightCW: 303 };

/** Playback mode of a sign box. */
export type ModeConfig = Required<
  Pick<BoxProps, 'playOnce' | 'dontAutoplay' | 'isUsedInConversation' | 'isSaidByOtherPerson'>
>;

interface VideoSectionProps extends ModeConfig {
  videoId?: string;
  /** A new key remounts the sign box. */
  modeKey: string;
}

/** Shows a sign as in lessons, with live data about its video. */
export function VideoTest_VideoSection({ videoId, modeKey, ...mode }: VideoSectionProps): ReactElement {
  useRerenderEvery(REDRAW_MS);
  if (!videoId) return <Panel title="No video selected" />;
  return (
    <Panel paddingCW={0}>
      <Box
        key={`${videoId}-${modeKey}`}
        videoId={videoId}
        languageUnit={getLUFromVideoId(videoId)}
        width={cw(size.widthCW)}
        height={cw(size.heightCW)}
        {...mode}
      />
      <Panel>
        <Facts {...getVideoInfo(videoId)} />
      </Panel>
    </Panel>
  );
}

function Facts(info: VideoInfo): ReactElement {
  return (
    <>
      <Line text={`Video ID: ${info.videoId}`} />
      <Line text={`LU ID: ${info.luId ?? 'Unknown'}`} />
      <Group title="Video">
        <Line text={`Pre-loaded: ${info.preloaded ? 'yes' : 'no'}`} />
        <Line text={info.downloaded ? `Downloaded: yes, ${info.filePath}` : 'Downloaded: no'} />
        <Line text={`Runtime source: ${info.videoSource ?? 'n/a'}`} />
        <Line text={`S3 URL: ${info.s3Url ?? 'n/a'}`} />
        <PlayFail {...info} />
      </Group>
      <Group title="Image">
        <Line text={`Source: ${info.imageSource}`} />
        {info.imageFilePath && <Line text={`File: ${info.imageFilePath}`} />}
      </Group>
      <Group title="Download history">
        <Line text={`Loaded on first attempt: ${info.wasLoadedOnFirstAttempt ?? 'n/a'}`} />
        <Line text={`Error count: ${info.errorCallCount}`} />
        <Line text={`Download try count: ${info.downloadTryCount ?? 0}`} />
      </Group>
      <Group title="Playback state">
        <Playback {...info} />
      </Group>
    </>
  );
}

function Group({ title, children }: { title: string; children: ReactNode }): ReactElement {
  return (
    <>
      <Line text={title} makeBold {...params.faded} marginTopCW={6} />
      {children}
    </>
  );
}

function PlayFail({ msLastPlayFail, fellBackToS3 }: VideoInfo): ReactNode {
  const time = formatTime(msLastPlayFail);
  if (fellBackToS3) {
    return <Line text={`⚠ FELL BACK TO S3 (play failed at ${time})`} color={params.colors.bad} />;
  }
  return msLastPlayFail ? <Line text={`Last play fail: ${time} (re-downloaded since)`} /> : null;
}

function Playback(info: VideoInfo): ReactElement {
  if (!info.hasSignState) return <Line text="No SignState yet" />;
  const { isPlaying = null, isPaused = null, isFinished = null, hasPlayed = null } = info;
  const { numberOfReplays, playSlowDueToInit = null } = info;
  return (
    <>
      <Line text={`Playing: ${isPlaying} | Paused: ${isPaused} | Finished: ${isFinished}`} />
      <Line
        text={`Has played: ${hasPlayed} | Replays: ${numberOfReplays} | Slow init: ${playSlowDueToInit}`}
      />
    </>
  );
}
