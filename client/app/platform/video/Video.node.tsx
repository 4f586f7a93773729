import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { toPlaybackRate } from './toPlaybackRate';
import type { VideoHandle, VideoProps } from './Video';

const PROGRESS_INTERVAL_MS = 100;
const DURATION_SECONDS = 2;

/** A simulated player: every video loads at once, shows nothing and lasts two seconds at its normal rate. */
export class Video extends Component<VideoProps> implements VideoHandle {
  currentTime = 0;
  duration = DURATION_SECONDS;
  playbackRate = 1;
  paused = true;
  ended = false;
  private clock?: ReturnType<typeof setInterval>;

  override componentDidMount(): void {
    this.sync();
    if (this.props.source) this.props.onLoad?.();
  }

  override componentDidUpdate(previous: VideoProps): void {
    const wasReplaced = JSON.stringify(previous.source) !== JSON.stringify(this.props.source);
    if (wasReplaced) this.currentTime = 0;
    this.sync();
    if (wasReplaced) this.props.onLoad?.();
  }

  override componentWillUnmount(): void {
    this.pause();
  }

  private sync(): void {
    const { rate, paused, source } = this.props;
    this.playbackRate = toPlaybackRate(rate);
    if (paused || !source) this.pause();
    else if (!this.ended) this.play();
  }

  private readonly tick = () => {
    this.currentTime += (PROGRESS_INTERVAL_MS / 1000) * this.playbackRate;
    if (this.currentTime < this.duration) {
      this.props.onProgress?.({ currentTime: this.currentTime, playableDuration: this.duration });
      return;
    }
    this.currentTime = this.props.repeat ? 0 : this.duration;
    this.ended = !this.props.repeat;
    if (this.ended) this.pause();
    this.props.onEnd?.();
  };

  async play(): Promise<void> {
    if (this.ended) this.currentTime = 0;
    this.ended = false;
    this.paused = false;
    this.clock ??= setInterval(this.tick, PROGRESS_INTERVAL_MS);
  }

  pause(): void {
    this.paused = true;
    clearInterval(this.clock);
    this.clock = undefined;
  }

  seek(seconds: number): void {
    this.currentTime = seconds;
    this.ended = false;
  }

  override render(): ReactNode {
    const { width, height, style } = this.props;
    return <View style={[{ width, height }, style]} />;
  }
}
