import { Component, type CSSProperties, createRef, type ReactNode } from 'react';
import { hideBrokenPicture } from '@/platform/drawing/Picture.web';
import { giveVideoBack, takeVideo } from './preparedVideos.web';
import { toPlaybackRate } from './toPlaybackRate';
import type { VideoHandle, VideoProps, VideoSource } from './Video';

/** Pause before a looping sign starts again. */
const REST_BEFORE_REPEAT_MS = 400;
/** Browsers report a stall after three seconds. A request that hangs this much longer is sent again. */
const LONGEST_STALL_MS = 5000;

/** Returns the URL of a source. In browsers, `require` returns an object with its `uri`. */
function getUrl(source: VideoSource | null | undefined): string {
  if (!source) return '';
  return typeof source === 'object' ? source.uri : String(source);
}

const fill: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };

/** The app's only video component. Uses a prefetched element if there is one. */
export class Video extends Component<VideoProps, { showPoster: boolean }> implements VideoHandle {
  override state = { showPoster: true };
  private readonly box = createRef<HTMLDivElement>();
  private video: HTMLVideoElement | null = null;
  private start?: Promise<void>;
  private repeatTimer?: ReturnType<typeof setTimeout>;
  private stallTimer?: ReturnType<typeof setTimeout>;

  override componentDidMount(): void {
    this.showSource();
    this.syncPlayback();
  }

  override componentDidUpdate(previous: VideoProps): void {
    if (getUrl(previous.source) !== getUrl(this.props.source)) this.showSource();
    this.syncPlayback();
  }

  override componentWillUnmount(): void {
    this.removeVideo();
  }

  private showSource(): void {
    const url = getUrl(this.props.source);
    if (!url) return;
    this.removeVideo();
    const video = takeVideo(url);
    this.video = video;
    const { controls, resizeMode = 'contain' } = this.props;
    Object.assign(video.style, fill, { objectFit: resizeMode });
    video.controls = !!controls;
    // The layer over a sign has the label and the press handler. Firefox would also move the focus to the video
    video.setAttribute('aria-hidden', String(!controls));
    video.tabIndex = controls ? 0 : -1;
    video.onloadeddata = this.handleLoad;
    video.ontimeupdate = this.handleProgress;
    video.onended = this.handleEnd;
    video.onstalled = this.handleStall;
    video.onprogress = () => clearTimeout(this.stallTimer);
    video.onerror = () => this.props.onError?.(video.error);
    video.onratechange = (event: Event) => this.props.onPlaybackRateChange?.(event);
    this.box.current!.prepend(video);
    if (video.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) {
      this.handleLoad();
      return;
    }
    this.setState({ showPoster: true });
    // A video that was just returned to the cache has loaded, but is still seeking to its start
    if (video.seeking) video.onseeked = this.handleReturnToBeginning;
  }

  private readonly handleReturnToBeginning = () => {
    if (this.video) this.video.onseeked = null;
    this.handleLoad();
  };

  private removeVideo(): void {
    clearTimeout(this.repeatTimer);
    clearTimeout(this.stallTimer);
    const { video } = this;
    this.video = null;
    this.start = undefined;
    if (!video) return;
    const events = [
      'loadeddata',
      'timeupdate',
      'ended',
      'stalled',
      'progress',
      'error',
      'ratechange',
      'seeked',
    ] as const;
    for (const event of events) video[`on${event}`] = null;
    giveVideoBack(video);
  }

  private readonly handleLoad = () => {
    this.setState({ showPoster: false });
    this.props.onLoad?.();
  };

  private readonly handleProgress = () => {
    const { video } = this;
    if (!video) return;
    const { currentTime, buffered } = video;
    const playableDuration = buffered.length > 0 ? buffered.end(buffered.length - 1) : 0;
    this.props.onProgress?.({ currentTime, playableDuration });
  };

  private readonly handleEnd = () => {
    this.props.onEnd?.();
    if (!this.props.repeat) return;
    this.repeatTimer = setTimeout(() => {
      if (this.props.repeat && !this.props.paused) this.tryToPlay();
    }, REST_BEFORE_REPEAT_MS);
  };

  private readonly handleStall = () => {
    clearTimeout(this.stallTimer);
    this.stallTimer = setTimeout(() => {
      const { video } = this;
      if (!video || video.readyState >= HTMLMediaElement.HAVE_FUTURE_DATA) return;
      video.load();
      this.syncPlayback();
    }, LONGEST_STALL_MS);
  };

  private syncPlayback(): void {
    const { video } = this;
    if (!video) return;
    const { muted, rate, paused, repeat, onEnd } = this.props;
    video.muted = !!muted;
    // Animations use the browser's own loop. Signs pause between two rounds
    video.loop = !!repeat && !onEnd;
    this.playbackRate = toPlaybackRate(rate);
    if (paused) video.pause();
    else if (video.paused && !video.ended) this.tryToPlay();
  }

  /** Ignores a refusal of the browser. `play` reports it. */
  private tryToPlay(): void {
    this.play().catch(() => {});
  }

  // Methods of `VideoHandle`

  get playbackRate(): number {
    return this.video?.playbackRate ?? 1;
  }
  set playbackRate(rate: number) {
    // The lowest rate that browsers accept
    const accepted = Math.max(toPlaybackRate(rate), 0.0625);
    // Setting it takes several milliseconds on slow phones
    if (this.video && this.video.playbackRate !== accepted) this.video.playbackRate = accepted;
  }

  get currentTime(): number {
    return this.video?.currentTime ?? 0;
  }
  set currentTime(seconds: number) {
    if (this.video) this.video.currentTime = seconds;
  }

  get duration(): number {
    return this.video?.duration || 0;
  }

  get paused(): boolean {
    return this.video?.paused ?? true;
  }

  get ended(): boolean {
    return this.video?.ended ?? false;
  }

  async play(): Promise<void> {
    const { video } = this;
    if (!video) throw new Error('There is no video to play');
    if (video.error) video.load();
    // Calling `play` twice takes several milliseconds on slow phones
    if (video.paused || !this.start) this.start = video.play();
    await this.start;
  }

  pause(): void {
    this.video?.pause();
  }

  seek(seconds: number): void {
    this.currentTime = seconds;
  }

  override render(): ReactNode {
    const { width, height, style, poster } = this.props;
    const posterAddress =
      typeof poster?.source === 'object' ? getUrl(poster.source as { uri: string }) : poster?.source;
    return (
      <div ref={this.box} style={{ position: 'relative', width, height, ...(style as CSSProperties) }}>
        {this.state.showPoster && !!posterAddress && (
          <img
            src={String(posterAddress)}
            alt=""
            draggable={false}
            onError={hideBrokenPicture}
            style={{ ...fill, objectFit: poster?.resizeMode ?? 'contain' }}
          />
        )}
      </div>
    );
  }
}
