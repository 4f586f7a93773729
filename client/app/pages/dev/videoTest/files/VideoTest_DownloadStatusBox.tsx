import { Component, type ReactElement } from 'react';
import { cw } from '@/layout/units';
import { Line, Panel } from '../Panel';
import { SmallButton } from '../SmallButton';
import { getVideoInfo } from '../sign/getVideoInfo';

const CHECK_MS = 1000;
const BUTTON_MARGIN_CW = 10;

interface Props {
  videoId?: string;
  isDownloadInProgress: boolean;
  onSelect: (videoId: string) => void;
}

interface State {
  downloaded: boolean;
  msStart?: number;
  msFinish?: number;
}

/** Shows the state of the download that this page has started. */
export class VideoTest_DownloadStatusBox extends Component<Props, State> {
  state: State = { downloaded: false };
  private timer?: ReturnType<typeof setInterval>;

  componentDidMount(): void {
    this.timer = setInterval(this.checkStatus, CHECK_MS);
  }

  componentWillUnmount(): void {
    clearInterval(this.timer);
  }

  componentDidUpdate(previous: Props): void {
    const { videoId, isDownloadInProgress } = this.props;
    if (videoId !== previous.videoId) {
      this.setState({ downloaded: false, msStart: Date.now(), msFinish: undefined }, this.checkStatus);
    } else if (isDownloadInProgress && !previous.isDownloadInProgress) {
      this.setState({ msStart: Date.now(), msFinish: undefined });
    }
  }

  private readonly checkStatus = () => {
    const { videoId } = this.props;
    const downloaded = !!videoId && !!getVideoInfo(videoId).downloaded;
    const hasJustFinished = downloaded && !this.state.downloaded;
    this.setState(hasJustFinished ? { downloaded, msFinish: Date.now() } : { downloaded });
  };

  private getStatusText(): string {
    const { downloaded, msStart, msFinish } = this.state;
    if (!this.props.videoId) return 'No download selected yet';
    if (downloaded) {
      return `Download successful${msStart && msFinish ? ` in ${formatDuration(msFinish - msStart)}` : ''}`;
    }
    if (!this.props.isDownloadInProgress) return 'Not downloaded yet';
    return `Downloading... ${msStart ? formatDuration(Date.now() - msStart) : ''}`;
  }

  render(): ReactElement {
    const { videoId, onSelect } = this.props;
    return (
      <Panel title="Download status box">
        <Line text={`Video ID: ${videoId ?? 'None'}`} />
        <Line text={`Status: ${this.getStatusText()}`} />
        {this.state.downloaded && videoId && (
          <SmallButton
            text="Show downloaded video"
            onPress={() => onSelect(videoId)}
            makeSmaller
            marginTop={cw(BUTTON_MARGIN_CW)}
          />
        )}
      </Panel>
    );
  }
}

function formatDuration(ms: number): string {
  return ms < 1000 ? `${Math.floor(ms)}ms` : `${(ms / 1000).toFixed(1)}s`;
}
