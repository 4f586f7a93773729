import type { ReactNode } from 'react';
import { SubComponent } from '@/components/generic/SubComponent';
import type { SignLayerProps } from '@/components/signBox/BoxProps';
import { getAssetSource } from '@/components/signBox/getAssetSource';
import { Video } from '@/platform/video/Video';
import { sub, unsub } from '@/state/core/notify';
import { trackMount, trackRender, trackUnmount } from '@/state/signs/playing/videoPlayerStats';

/** The video player of a sign, controlled by its playback state. */
export class VideoComponent extends SubComponent<SignLayerProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError(): { hasFailed: boolean } {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown): void {
    report('VideoLayer.native, componentDidCatch()', error);
  }

  private readonly updateSpeed = () => this.props.signState.speedWasChanged();

  extraComponentDidMount(): void {
    const { signState, videoId } = this.props;
    trackMount('VideoLib', videoId);
    signState.notifyOfMount();
    signState.setForceUpdateFunction(() => this.forceUpdate());
    setTimeout(this.updateSpeed, 0);
    sub('Speed-button was pressed', this.updateSpeed);
  }

  extraComponentWillUnmount(): void {
    unsub('Speed-button was pressed', this.updateSpeed);
    trackUnmount('VideoLib', this.props.videoId);
    this.props.signState.notifyOfUnmount();
  }

  private readonly setPlayer = (player: Video | null) => {
    if (player && !this.unmounted) this.props.signState.setVideoRef(player);
  };

  render(): ReactNode {
    const { signState, videoId } = this.props;
    trackRender('VideoLib', videoId);
    if (this.state.hasFailed) return null;
    const still = getAssetSource('SIGN-JPG-IMAGE', videoId);
    return (
      <Video
        // A replay gets a new player, which starts at the first frame
        key={signState.getNumberOfReplays()}
        ref={this.setPlayer}
        source={signState.getVideoSource()}
        poster={still ? { source: still, resizeMode: 'contain' } : undefined}
        resizeMode="contain"
        style={{ width: '100%', height: '100%' }}
        muted
        repeat={!signState.getIfPlaysOnce()}
        rate={signState.getVideoSpeed()}
        paused={signState.getIfPaused()}
        onLoad={signState.onLoad}
        onProgress={signState.onProgress}
        onEnd={signState.onEnded}
        onError={signState.onNativeError}
      />
    );
  }
}
