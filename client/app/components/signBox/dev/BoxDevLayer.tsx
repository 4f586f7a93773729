import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { waitNMs } from '@/state/time/time';
import type { SignLayerProps } from '../BoxProps';
import { checkLocalFile, type FileCheck } from './checkLocalFile';
import { describeSignBox } from './describeSignBox';

const params = {
  firstRefreshMs: 500,
  refreshMs: 250,
  fileCheckDelayMs: 1500,
  backgroundColor: 'rgba(0, 0, 0, 0.75)',
  color: 'rgba(255, 255, 255, 0.95)',
  fontSizeFS: 8,
};

/** An overlay for developers: the source of the video and the state of its player. */
export class BoxDevLayer extends SubComponent<SignLayerProps, { fileCheckResult: string | null }> {
  state = { fileCheckResult: null as string | null };
  private lastDelayedCheckVideoId?: string;
  private refreshTimer?: ReturnType<typeof setTimeout>;

  extraComponentDidMount(): void {
    this.refreshIn(params.firstRefreshMs);
  }

  componentDidUpdate(): void {
    this.refreshIn(params.refreshMs);
  }

  extraComponentWillUnmount(): void {
    clearTimeout(this.refreshTimer);
  }

  /** Restarts the only timer, however often the box re-renders. */
  private refreshIn(ms: number): void {
    this.refreshTimer ??= setTimeout(this.refresh, ms);
  }

  private readonly refresh = () => {
    this.refreshTimer = undefined;
    this.forceUpdate();
    this.checkFileOnce();
  };

  private async checkFileOnce(): Promise<void> {
    const { videoId } = this.props;
    if (videoId === this.lastDelayedCheckVideoId) return;
    this.lastDelayedCheckVideoId = videoId;
    await waitNMs(params.fileCheckDelayMs);
    const path = !this.unmounted && getFilePath('SIGN-MP4-VIDEO', videoId);
    if (!path) return;
    const fileCheckResult = describeCheck(await checkLocalFile(path));
    console.log(`[BoxDevLayer] fileCheck ${videoId}: ${fileCheckResult}`);
    if (!this.unmounted) this.setState({ fileCheckResult });
  }

  render(): ReactNode {
    return (
      <Div
        backgroundColor={params.backgroundColor}
        paddingHorizontalCW={1}
        paddingVerticalCW={0.5}
        text={describeSignBox(this.props, this.state.fileCheckResult)}
        color={params.color}
        fontSizeFS={params.fontSizeFS}
      />
    );
  }
}

function describeCheck({ found, method, details }: FileCheck): string {
  const outcome = found ? `FOUND via ${method}` : found === false ? 'NOT FOUND' : 'UNKNOWN';
  return `${outcome} [${details.join(' | ')}]`;
}
