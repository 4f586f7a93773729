import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { PageSettings } from '@/navFlow/PageSettings';
import { loadLuAsset } from '@/state/signs/files/loadLuAsset';
import { Page } from '../../Page';
import { ToolChoice } from '../ToolChoice';
import { VideoTest_NotifyFeed } from './feeds/VideoTest_NotifyFeed';
import { VideoTest_SegmentFeed } from './feeds/VideoTest_SegmentFeed';
import { VideoTest_AssetDownloadStatePanel } from './files/VideoTest_AssetDownloadStatePanel';
import { VideoTest_DownloadStatusBox } from './files/VideoTest_DownloadStatusBox';
import { VideoTest_FilesListPanel } from './files/VideoTest_FilesListPanel';
import { VideoTest_LoadLuAssetDebugPanel } from './files/VideoTest_LoadLuAssetDebugPanel';
import {
  getRandomVideoId,
  getRandomVideoIdByStatus,
  type VideoSourceType,
  type VideoStatus,
} from './getVideoIdsByStatus';
import { getModeConfig, type ModePreset, modePresets } from './modePresets';
import { Line } from './Panel';
import { VideoTest_SignStateObj } from './sign/VideoTest_SignStateObj';
import { VideoTest_VideoSection } from './sign/VideoTest_VideoSection';
import { VideoTest_UriApproaches } from './uris/VideoTest_UriApproaches';
import { VideoTest_StatsBar } from './VideoTest_StatsBar';
import { VideoTest_TopButtons } from './VideoTest_TopButtons';
import { videoTestParams as params } from './videoTestParams';

const tabs = { video: 'Video', uriTest: 'URI test', assetPanel: 'Asset panel', filesList: 'Files list' };

const sources: Record<VideoSourceType, string> = {
  downloaded: 'downloaded',
  preloaded: 'pre-loaded',
  s3Only: 'S3-only',
  androidUnfit: 'android-unfit filename',
};

const presetLabels = Object.fromEntries(
  Object.entries(modePresets).map(([preset, { label }]) => [preset, label]),
) as Record<ModePreset, string>;

const conversationFilters = {
  all: 'all 3',
  preloaded: 'pre-loaded',
  downloaded: 'downloaded',
  s3Only: 'S3-only',
};

const conversationHeadings: Record<VideoStatus, string> = {
  preloaded: 'pre-loaded',
  downloaded: 'downloaded',
  s3Only: 'S3-only (neither)',
};
const conversationStatuses = Object.keys(conversationHeadings) as VideoStatus[];

const CONVERSATION_NOTE =
  'conversation lesson uses fixed settings: playOnce=true, dontAutoplay=false, isUsedInConversation=true';

interface State {
  videoId?: string;
  downloadVideoId?: string;
  isDownloadInProgress: boolean;
  modePreset: ModePreset;
  activeTab: keyof typeof tabs;
  videoSourceType?: VideoSourceType;
  convLessonVideoIds: { [Status in VideoStatus]?: string };
  convLessonFilter: keyof typeof conversationFilters;
}

/** Tests how sign videos are found, downloaded and played on this device, also with broken files. */
export class VideoTestPage extends Page<object, State> {
  state: State = {
    videoId: getRandomVideoId(),
    isDownloadInProgress: false,
    modePreset: 'default',
    activeTab: 'video',
    convLessonVideoIds: {},
    convLessonFilter: 'all',
  };

  constructor(props: object) {
    super(props, 'VideoTestPage', new PageSettings({}));
  }

  private readonly setVideoId = (videoId: string) =>
    this.setState({ videoId, activeTab: 'video', videoSourceType: undefined });

  private readonly setVideoSource = (videoSourceType: VideoSourceType) =>
    this.setState({
      videoId: getRandomVideoIdByStatus(videoSourceType),
      videoSourceType,
      activeTab: 'video',
    });

  private readonly setActiveTab = (activeTab: State['activeTab']) => this.setState({ activeTab });

  private readonly setModePreset = (modePreset: ModePreset) => {
    this.setState({ modePreset });
    if (modePreset !== 'conversationLesson') return;
    const picks = conversationStatuses.map((status) => [status, getRandomVideoIdByStatus(status)]);
    this.setState({ convLessonFilter: 'all', convLessonVideoIds: Object.fromEntries(picks) });
  };

  private readonly downloadRandomS3OnlyVideo = async () => {
    const downloadVideoId = getRandomVideoIdByStatus('s3Only');
    this.setState({ downloadVideoId, isDownloadInProgress: !!downloadVideoId });
    if (!downloadVideoId) return;
    await loadLuAsset('SIGN-MP4-VIDEO', downloadVideoId);
    this.setState({ isDownloadInProgress: false });
  };

  render(): ReactElement {
    const { downloadVideoId, isDownloadInProgress, activeTab } = this.state;
    return (
      <Div makeScreenSize makeScrollable backgroundColor="white">
        <Div paddingCW={params.pagePaddingCW} gapCW={params.gapCW}>
          <VideoTest_TopButtons onDownloadVideo={this.downloadRandomS3OnlyVideo} />
          {downloadVideoId && (
            <VideoTest_DownloadStatusBox
              videoId={downloadVideoId}
              isDownloadInProgress={isDownloadInProgress}
              onSelect={this.setVideoId}
            />
          )}
          <VideoTest_StatsBar />
          <ToolChoice options={tabs} chosen={activeTab} onChoose={this.setActiveTab} />
          {this.mainContent()}
          <VideoTest_LoadLuAssetDebugPanel />
          <VideoTest_SignStateObj />
          <VideoTest_NotifyFeed />
          <VideoTest_SegmentFeed />
        </Div>
      </Div>
    );
  }

  private mainContent(): ReactNode {
    const { activeTab, videoId, modePreset } = this.state;
    if (activeTab === 'assetPanel') return <VideoTest_AssetDownloadStatePanel />;
    if (activeTab === 'filesList') return <VideoTest_FilesListPanel />;
    if (activeTab === 'uriTest')
      return videoId && <VideoTest_UriApproaches key={videoId} videoId={videoId} />;
    return modePreset === 'conversationLesson' ? this.conversation() : this.singleVideo();
  }

  private presetButtons(): ReactElement {
    const { modePreset } = this.state;
    return <ToolChoice options={presetLabels} chosen={modePreset} onChoose={this.setModePreset} />;
  }

  private singleVideo(): ReactElement {
    const { videoId, modePreset, videoSourceType } = this.state;
    return (
      <>
        <ToolChoice options={sources} chosen={videoSourceType} onChoose={this.setVideoSource} />
        {this.presetButtons()}
        <VideoTest_VideoSection videoId={videoId} modeKey={modePreset} {...getModeConfig(modePreset)} />
      </>
    );
  }

  private conversation(): ReactElement {
    const { convLessonFilter, convLessonVideoIds } = this.state;
    const shown = conversationStatuses.filter((status) => ['all', status].includes(convLessonFilter));
    return (
      <>
        {this.presetButtons()}
        <Line text={CONVERSATION_NOTE} {...params.faded} />
        <ToolChoice
          options={conversationFilters}
          chosen={convLessonFilter}
          onChoose={(filter) => this.setState({ convLessonFilter: filter })}
        />
        {shown.map((status) => (
          <Div key={status}>
            <Line text={conversationHeadings[status]} makeBold />
            <VideoTest_VideoSection
              videoId={convLessonVideoIds[status]}
              modeKey={`conversationLesson-${status}`}
              {...getModeConfig('conversationLesson')}
            />
          </Div>
        ))}
      </>
    );
  }
}
