import { Image } from 'expo-image';
import { createVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { Component, type ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';
import { onAppStateChange } from '@/platform/device/appState';
import { build } from '@/platform/device/build';
import { toPlaybackRate } from './toPlaybackRate';

/** Buffer settings of a video. */
export interface VideoBuffer {
  minBufferMs: number;
  maxBufferMs: number;
  bufferForPlaybackMs: number;
  bufferForPlaybackAfterRebufferMs: number;
}

/** The return value of `require` for a video file, a URL, or an object with the URL. */
export type VideoSource = number | string | { uri: string; buffer?: VideoBuffer };

export type VideoFit = 'contain' | 'cover' | 'fill';

export interface VideoProgress {
  /** Seconds. */
  currentTime: number;
  playableDuration: number;
}

export interface VideoProps {
  /** A new URL replaces the video. An equal one in a new object changes nothing. */
  source?: VideoSource | null;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  /** Playback rate. Anything but a number above 0 counts as 1. */
  rate?: number;
  controls?: boolean;
  resizeMode?: VideoFit;
  /** A picture that covers the video until it has loaded. */
  poster?: { source?: string | ImageSourcePropType | null; resizeMode?: VideoFit } | null;
  width?: number;
  height?: number;
  style?: ViewStyle;
  onLoad?: (event?: unknown) => void;
  onProgress?: (progress: VideoProgress) => void;
  onEnd?: () => void;
  onError?: (error: unknown) => void;
  onPlaybackRateChange?: (event?: unknown) => void;
}

/** The methods of a `ref` to a video. */
export interface VideoHandle {
  playbackRate: number;
  /** Seconds. */
  currentTime: number;
  readonly duration: number;
  readonly paused: boolean;
  readonly ended: boolean;
  /** Resolves when the video plays. Rejects if the browser blocks it. */
  play(): Promise<void>;
  pause(): void;
  seek(seconds: number): void;
}

const PROGRESS_INTERVAL_SECONDS = 0.1;
const RELEASE_DELAY_MS = 200;
/** Delays before the same URL is tried again, as long as the video is on screen. The last one repeats. */
const RETRY_DELAYS_MS = [2000, 5000, 10_000, 20_000, 40_000];

/** Maximum number of players, because cheap phones support only a few. The oldest lose theirs first. */
const MOST_PLAYERS = 5;
const videosWithPlayer: Video[] = [];

function letGoOfEndedPlayers(): void {
  for (const video of [...videosWithPlayer]) {
    if (videosWithPlayer.length <= MOST_PLAYERS) return;
    if (video.ended && !video.props.repeat) video.showPosterOnly();
  }
}

/** Enables caching, because Android's player otherwise downloads a looping video again for each round. */
function toPlayerSource(source: VideoSource): number | { uri: string; useCaching: boolean } {
  if (typeof source === 'number') return source;
  const uri = typeof source === 'object' ? source.uri : source;
  return { uri, useCaching: build.isAndroid && uri.startsWith('http') };
}

/** Returns a key that is equal for sources of the same video. */
function getSourceSignature(source: VideoProps['source']): string {
  return JSON.stringify(source ?? null);
}

/** The app's one video component. */
export class Video
  extends Component<VideoProps, { player: VideoPlayer | null; showPoster: boolean }>
  implements VideoHandle
{
  override state = { player: null as VideoPlayer | null, showPoster: true };
  private player: VideoPlayer | null = null;
  private subscriptions: { remove(): void }[] = [];
  private pendingSourceReplace: Promise<void> | null = null;
  private hasEnded = false;
  private hasLoaded = false;
  private failures = 0;
  private retry?: ReturnType<typeof setTimeout>;
  private unsubscribeFromAppState?: () => void;

  override componentDidMount(): void {
    this.syncSource();
    this.syncPlayback();
    // The system pauses every player when the learner leaves the app, and starts none again
    this.unsubscribeFromAppState = onAppStateChange((state) => {
      if (state !== 'active') return;
      this.tryAgainIfFailed();
      this.syncPlayback();
    });
  }

  override componentDidUpdate(previous: VideoProps): void {
    if (getSourceSignature(previous.source) !== getSourceSignature(this.props.source)) this.syncSource();
    else if (previous.paused && !this.props.paused) this.tryAgainIfFailed();
    this.syncPlayback();
  }

  override componentWillUnmount(): void {
    this.unsubscribeFromAppState?.();
    this.releasePlayer();
  }

  /** Releases the player and shows the poster. A replay uses a new component. */
  showPosterOnly(): void {
    this.releasePlayer();
    this.setState({ player: null, showPoster: true });
  }

  private releasePlayer(): void {
    clearTimeout(this.retry);
    for (const subscription of this.subscriptions) subscription.remove();
    const { player } = this;
    this.player = null;
    if (!player) return;
    videosWithPlayer.splice(videosWithPlayer.indexOf(this), 1);
    const release = () => setTimeout(() => player.release(), RELEASE_DELAY_MS);
    if (this.pendingSourceReplace) this.pendingSourceReplace.finally(release);
    else release();
  }

  private syncSource(): void {
    const { source } = this.props;
    if (!source) return;
    this.failures = 0;
    if (this.player) {
      this.setState({ showPoster: true });
      this.replaceSource(source);
    } else {
      this.player = this.createPlayer(source);
      this.setState({ player: this.player });
      videosWithPlayer.push(this);
      letGoOfEndedPlayers();
    }
  }

  private createPlayer(source: VideoSource): VideoPlayer {
    const player = createVideoPlayer(toPlayerSource(source));
    player.timeUpdateEventInterval = PROGRESS_INTERVAL_SECONDS;
    // Music of other apps keeps playing
    player.audioMixingMode = 'mixWithOthers';
    // The phone may go to sleep during a lesson, but not during a long dialogue
    if (!this.props.controls) player.keepScreenOnWhilePlaying = false;
    const buffer = typeof source === 'object' ? source.buffer : undefined;
    if (buffer) {
      player.bufferOptions = {
        preferredForwardBufferDuration: buffer.maxBufferMs / 1000,
        minBufferForPlayback: buffer.bufferForPlaybackMs / 1000,
      };
    }
    this.subscriptions = [
      player.addListener('statusChange', (event) => {
        if (event.status === 'readyToPlay') this.handleLoad(event);
        if (event.status === 'error') this.handleError(event);
      }),
      player.addListener('timeUpdate', (event) => {
        // Android sends time updates even if the video is loading, paused, buffering or finished
        if (!this.hasLoaded || !player.playing) return;
        this.hasEnded = false;
        const { currentTime = 0, bufferedPosition = 0 } = event;
        this.props.onProgress?.({ playableDuration: bufferedPosition, ...event, currentTime });
      }),
      player.addListener('playToEnd', () => {
        this.hasEnded = true;
        this.props.onEnd?.();
      }),
      player.addListener('playbackRateChange', (event) => this.props.onPlaybackRateChange?.(event)),
    ];
    return player;
  }

  /** Calls `onLoad` once: players are "ready" again after each buffering. */
  private handleLoad(event: unknown): void {
    this.failures = 0;
    if (this.hasLoaded) return;
    this.hasLoaded = true;
    this.setState({ showPoster: false });
    this.props.onLoad?.(event);
  }

  private handleError(event: unknown): void {
    this.props.onError?.(event);
    clearTimeout(this.retry);
    if (!this.player) return;
    const delay = RETRY_DELAYS_MS[this.failures++] ?? RETRY_DELAYS_MS.at(-1);
    this.retry = setTimeout(() => this.tryAgainIfFailed(), delay);
  }

  private tryAgainIfFailed(): void {
    if (this.player?.status !== 'error' || !this.props.source) return;
    clearTimeout(this.retry);
    this.replaceSource(this.props.source);
    this.syncPlayback();
  }

  private replaceSource(source: VideoSource): void {
    this.hasLoaded = false;
    this.hasEnded = false;
    const replace = this.player!.replaceAsync(toPlayerSource(source)).catch(() => {});
    this.pendingSourceReplace = replace;
    replace.then(() => {
      if (this.pendingSourceReplace === replace) this.pendingSourceReplace = null;
    });
  }

  private syncPlayback(): void {
    const { player } = this;
    if (!player) return;
    const { muted, repeat, rate } = this.props;
    player.muted = !!muted;
    player.loop = !!repeat;
    this.playbackRate = toPlaybackRate(rate);
    if (this.isAtRest) player.pause();
    else player.play();
  }

  /** Whether the video is paused or finished. */
  private get isAtRest(): boolean {
    const { paused, repeat } = this.props;
    return !!paused || (this.hasEnded && !repeat);
  }

  // Methods of `VideoHandle`

  get playbackRate(): number {
    return this.player?.playbackRate ?? 1;
  }
  set playbackRate(rate: number) {
    const { player } = this;
    const wanted = toPlaybackRate(rate);
    // Players store the rate as a single-precision number
    if (!player || Math.fround(player.playbackRate) === Math.fround(wanted)) return;
    player.playbackRate = wanted;
    // On iOS, setting the rate also starts playback
    if (this.isAtRest) player.pause();
  }

  get currentTime(): number {
    return this.player?.currentTime ?? 0;
  }
  set currentTime(seconds: number) {
    if (this.player) this.player.currentTime = seconds;
  }

  get duration(): number {
    return this.player?.duration ?? 0;
  }

  get paused(): boolean {
    return !this.player?.playing;
  }

  get ended(): boolean {
    return this.hasEnded;
  }

  async play(): Promise<void> {
    this.tryAgainIfFailed();
    if (this.hasEnded) this.player?.replay();
    else this.player?.play();
    this.hasEnded = false;
  }

  pause(): void {
    this.player?.pause();
  }

  seek(seconds: number): void {
    this.hasEnded = false;
    this.currentTime = seconds;
  }

  override render(): ReactNode {
    const { width, height, style, controls, resizeMode = 'contain', poster } = this.props;
    const { player, showPoster } = this.state;
    return (
      <View style={[{ width, height }, style]}>
        {player && (
          <VideoView
            player={player}
            nativeControls={!!controls}
            contentFit={resizeMode}
            // A texture view can be clipped, and is layered correctly with several videos
            surfaceType="textureView"
            // iOS would offer to copy text from a paused sign
            allowsVideoFrameAnalysis={false}
            style={StyleSheet.absoluteFill}
          />
        )}
        {showPoster && !!poster?.source && (
          <Image
            source={poster.source}
            contentFit={poster.resizeMode ?? 'contain'}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    );
  }
}
