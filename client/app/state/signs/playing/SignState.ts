import { build } from '@/platform/device/build';
import type { VideoHandle, VideoProgress } from '@/platform/video/Video';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { settings } from '@/state/core/settings';
import type { SignChange } from '@/state/core/topics';
import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getVideoIdCategory } from '@/state/signs/getVideoIdCategory';
import { browserManner } from './browserManner';
import { chooseVideoSource, describeVideoSource, type SignVideoSource } from './chooseVideoSource';
import { loadingPictures } from './loadingPictures';
import type { PlayerManner } from './PlayerManner';
import { phoneManner } from './phoneManner';
import { checkVideoFile } from './playbackFailures';

/** Whose recordings are shown a little slower than the others. */
const slowedSigner = { name: 'Omar', factor: 0.9 };
/** Nearly a still, but the player counts as running and starts at once when it is sped up. */
const SLOW_START_SPEED = 0.0001;
const ANDROID_EXTRA_DELAY_MS = 100;
const REDRAW_RETRY_MS = 100;

export interface SignStateParams {
  videoId: string;
  lu: LanguageUnit;
  /** Stop at the end and offer a replay, instead of a loop. */
  playOnce?: boolean;
  dontAutoplay?: boolean;
  shouldAutoplay?: boolean;
  videoSpeedMax?: number | null;
  /** Accepted from sign boxes, but the settings alone decide. */
  disableSlowInit?: boolean;
}

/**
 * The play state of one sign video on screen. The sign box registers it in `gState.signStates` and gives it the player
 * and the player's events; the box's layers read it and follow the topics that carry the video's id.
 */
export class SignState {
  readonly objectType = 'SignState';
  private readonly manner: PlayerManner = build.isWeb ? browserManner : phoneManner;
  lu: LanguageUnit;
  videoId: string;
  playOnce?: boolean;
  /** A sign that waits for a press was started by one. */
  hasClickedToPlay: boolean | null = null;
  shouldAutoplay: boolean;
  numberOfReplays = 0;
  hasNotifiedOfStart = false;
  isUnmounted = false;
  numberOfPlaysAttempts = 0;
  isPaused: boolean;
  wasLoadedOnFirstAttempt: boolean;
  /** On phones a downloaded video starts nearly still, behind its picture, and is sped up when it surely runs. */
  playSlowDueToInit: boolean;
  videoSpeedMax?: number | null;
  isPlaying?: boolean;
  hasPlayed?: boolean;
  isFinished?: boolean;
  videoRef?: VideoHandle;
  forceUpdateNativeVideoLayer?: () => void;

  // Where the video comes from
  _cachedSourceUri = '';
  _cachedSourceObject: { uri: string } | null = null;
  /** The player shows a video of this source. Another one would start the sign anew. */
  sourceIsInUse = false;
  msLastNativeError = 0;
  msLastVideoFileCheck = 0;
  nativeErrorHistory: { ms: number; sourceUri: string; error: unknown }[] = [];

  // What the box shows beside the video
  hasFrontImageLayer = false;
  hasBackImageLayer = false;
  frontImageLayerIsEmpty = false;
  backImageLayerIsEmpty = false;

  // When things happened, for error reports
  msConstructed = Date.now();
  msVideoRefSet = 0;
  msOnLoad = 0;
  onLoadWasFallback?: boolean;
  msFirstOnProgress = 0;
  msLastOnProgress?: number;
  msLastOnEnded?: number;
  lastRegisteredTime?: number;
  progressCallbackCount = 0;
  maxCurrentTimeSeen = 0;

  constructor(params: SignStateParams) {
    const { videoId, lu, playOnce, dontAutoplay, shouldAutoplay = true, videoSpeedMax } = params;
    this.lu = lu;
    this.videoId = videoId;
    this.playOnce = playOnce;
    this.shouldAutoplay = typeof dontAutoplay === 'boolean' ? !dontAutoplay : shouldAutoplay;
    this.isPaused = !this.shouldAutoplay;
    this.videoSpeedMax = videoSpeedMax;
    this.wasLoadedOnFirstAttempt = !build.isWeb && getIfLoaded('SIGN-MP4-VIDEO', videoId);
    this.playSlowDueToInit = this.wasLoadedOnFirstAttempt && this.canStartSlowly();
  }

  // Slow start

  shouldPlaySlowOnInitBySettings(): boolean {
    return this.manner.startsSlowly();
  }

  /** Without a picture in front of it, a slow start would be seen. */
  getIfSignImagesHiddenForVideo(): boolean {
    if (typeof settings.dontShowSignImages === 'boolean') return settings.dontShowSignImages;
    return this.manner.hidesStills(this.videoId);
  }

  shouldPlaySlowOnInit(): boolean {
    return this.shouldPlaySlowOnInitBySettings() && !this.getIfSignImagesHiddenForVideo();
  }

  private canStartSlowly(): boolean {
    return (
      this.shouldPlaySlowOnInit() && !!getAssetDownloadStateObj('SIGN-MP4-VIDEO', this.videoId)?.safeFilename
    );
  }

  private endSlowStartInAWhile(): void {
    const delay = build.isAndroid
      ? settings.playSlowOnInitTurnOffDelayMs_Android + ANDROID_EXTRA_DELAY_MS
      : settings.playSlowOnInitTurnOffDelayMs_IOS;
    setTimeout(() => {
      if (!this.playSlowDueToInit) return;
      this.playSlowDueToInit = false;
      this.tell('playSlowDueToInit-bool changed');
      this.redrawVideoLayer();
    }, delay);
  }

  // Speed

  getVideoSpeed(): number {
    if (this.isPaused) return 0;
    if (this.playSlowDueToInit) return SLOW_START_SPEED;
    if (gState.speedButtonIsSelected) return abParams.slowSignSpeed * this.getSignerFactor();
    return this.videoSpeedMax || abParams.normalSignSpeed * this.getSignerFactor();
  }

  private getSignerFactor(): number {
    const category = getVideoIdCategory(this.videoId, true) ?? '';
    return category.includes(slowedSigner.name) ? slowedSigner.factor : 1;
  }

  /** Lets the player take the current speed. Can be given as a listener. */
  readonly speedWasChanged = (): void => {
    if (!this.isUnmounted) this.manner.setSpeed(this);
  };

  /** The video layer reads what is to be played when it draws. */
  redrawVideoLayer(): void {
    if (this.isUnmounted) return;
    if (this.forceUpdateNativeVideoLayer) this.forceUpdateNativeVideoLayer();
    else if (this.manner.videoLayerComesLate) setTimeout(() => this.redrawVideoLayer(), REDRAW_RETRY_MS);
  }

  // What the player tells

  readonly onLoad = (): void => {
    // Also when it is replayed, or comes after a failure
    this.sourceIsInUse = true;
    loadingPictures.delete(this);
    if (this.msOnLoad) return;
    this.msOnLoad = Date.now();
    this.endSlowStartInAWhile();
    this.speedWasChanged();
  };

  readonly onProgress = ({ currentTime }: Pick<VideoProgress, 'currentTime'>): void => {
    this.msFirstOnProgress ||= Date.now();
    if (!this.manner.takeProgress(this, currentTime)) return;
    this.lastRegisteredTime = currentTime;
    this.msLastOnProgress = Date.now();
    this.progressCallbackCount++;
    if (currentTime > this.maxCurrentTimeSeen) this.maxCurrentTimeSeen = currentTime;
  };

  registerStart(): void {
    if (this.playSlowDueToInit) this.endSlowStartInAWhile();
    this.isPlaying = true;
    this.hasPlayed = true;
    this.isFinished = false;
    this.isPaused = false;
    this.tell('started playing');
  }

  /** Also at the end of each round of a loop. */
  readonly onEnded = (): void => {
    this.msLastOnEnded = Date.now();
    if (this.playOnce) {
      this.isPlaying = false;
      this.isFinished = true;
      this.hasClickedToPlay = false;
      this.isPaused = true;
      this.tell('finished playing');
      this.prepareSlowStartOfReplay();
    }
    this.tell('ended');
  };

  private prepareSlowStartOfReplay(): void {
    if (settings.dontUseDownloadedVideos || !this.canStartSlowly()) return;
    if (!getIfLoaded('SIGN-MP4-VIDEO', this.videoId)) return;
    this.playSlowDueToInit = true;
    this.msOnLoad = 0;
    this.tell('playSlowDueToInit-bool changed');
  }

  readonly onNativeError = (error: unknown): void => this.manner.handleError(this, error);

  // What the learner does

  readonly signWasPressed = (): void => {
    if (this.isUnmounted) return;
    if (!this.shouldAutoplay) {
      this.hasClickedToPlay = !this.isPlaying;
      notify(`Update ReplayLayer ${this.videoId}`);
    }
    if (this.isPaused) {
      this.countReplayIfFinished();
      this.tryToUnpause();
    } else if (this.isPlaying) {
      this.tryToPause();
    } else {
      this.countReplayIfFinished();
      this.isPaused = false;
      this.tell('started playing');
      this.tryToPlay();
    }
  };

  /** The video layer makes a new player for each replay, which starts from the beginning. */
  private countReplayIfFinished(): void {
    if (this.isFinished) {
      this.numberOfReplays++;
      this.sourceIsInUse = false;
      this.tell('is no longer finished');
    }
    this.isFinished = false;
  }

  tryToUnpause(): void {
    this.isPaused = false;
    this.isPlaying = true;
    this.tell('started playing');
    this.tryToPlay();
  }

  tryToPause(): void {
    if (this.isUnmounted) return;
    this.isPaused = true;
    this.isPlaying = false;
    this.tell('paused');
    this.manner.pause(this);
    this.redrawVideoLayer();
  }

  tryToPlay(): void {
    if (this.isUnmounted) return;
    this.redrawVideoLayer();
    this.manner.play(this);
  }

  /** Browsers tell it. */
  onStartedToPlay(): void {
    if (!build.isWeb) throw new Error('e14f1ed70e');
    const isNews = !this.hasNotifiedOfStart || !this.isPlaying || this.isPaused || this.isFinished;
    this.isPlaying = true;
    this.hasPlayed = true;
    if (!isNews) return;
    this.isFinished = false;
    this.isPaused = false;
    this.hasNotifiedOfStart = true;
    this.tell('started playing');
  }

  // The video layer

  /** React also calls it without a player, when the layer is drawn anew. */
  readonly setVideoRef = (handle: VideoHandle | null | undefined): void => {
    if (!handle || handle === this.videoRef) return;
    this.videoRef = handle;
    this.msVideoRefSet ||= Date.now();
    handle.playbackRate = this.getVideoSpeed();
    this.numberOfPlaysAttempts = 0;
    this.hasPlayed ??= false;
    this.isPlaying ??= false;
    this.isUnmounted = false;
    if (build.isWeb && !this.isPaused) this.tryToPlay();
  };

  setForceUpdateFunction(forceUpdate: () => void): void {
    if (typeof forceUpdate !== 'function') throw new Error('814e4a188d');
    if (!this.isUnmounted) this.forceUpdateNativeVideoLayer = forceUpdate;
  }

  notifyOfMount(): void {
    this.isUnmounted = false;
  }

  notifyOfUnmount(): void {
    this.isUnmounted = true;
    this.sourceIsInUse = false;
    this.forceUpdateNativeVideoLayer = undefined;
    this.videoRef = undefined;
  }

  setImageLayerPresence(layers: { hasFrontImageLayer?: boolean; hasBackImageLayer?: boolean }): void {
    if ('hasFrontImageLayer' in layers) {
      this.hasFrontImageLayer = !!layers.hasFrontImageLayer;
      if (!this.hasFrontImageLayer) this.frontImageLayerIsEmpty = false;
    }
    if ('hasBackImageLayer' in layers) {
      this.hasBackImageLayer = !!layers.hasBackImageLayer;
      if (!this.hasBackImageLayer) this.backImageLayerIsEmpty = false;
    }
  }

  setImageLayerEmptyState(layer: {
    toTheFrontOfVideo?: boolean;
    toTheBackOfVideo?: boolean;
    showEmptyLayer: boolean;
  }): void {
    if (layer.toTheFrontOfVideo) this.frontImageLayerIsEmpty = layer.showEmptyLayer;
    if (layer.toTheBackOfVideo) this.backImageLayerIsEmpty = layer.showEmptyLayer;
  }

  // Where the video comes from

  /** The same object is given as long as the address stays, so that the player goes on. */
  getVideoSource(): SignVideoSource {
    return chooseVideoSource(this);
  }

  /** Where the video comes from, in a word; with the path for a downloaded file when asked. */
  getVideoSourceDescription(withPath?: boolean): string {
    return describeVideoSource(this, withPath);
  }

  /** Whether the downloaded file is there, or may be. */
  checkVideoFile(path: string | null): Promise<boolean> {
    return checkVideoFile(this, path);
  }

  // Questions

  getVideoId(): string {
    return this.videoId;
  }

  getIfPlaysOnce(): boolean {
    return !!this.playOnce;
  }

  getIfFinished(): boolean {
    return !!this.isFinished;
  }

  getIfPaused(): boolean {
    return this.isPaused;
  }

  getIfPausedAfterFinish(): boolean {
    return !!this.isFinished && this.isPaused;
  }

  getIfPlaying(): boolean {
    return !!this.isPlaying;
  }

  getIfHasPlayed(): boolean {
    return !!this.hasPlayed;
  }

  /** The video has reached its end at least once. */
  getIfHasEnded(): boolean {
    return !!this.msLastOnEnded;
  }

  getIfAutoplayIsOn(): boolean {
    return this.shouldAutoplay;
  }

  getIfHasClickedToPlay(): boolean {
    return !!this.hasClickedToPlay;
  }

  getIfUnmounted(): boolean {
    return this.isUnmounted;
  }

  getIfSlowDueToInit(): boolean {
    return this.playSlowDueToInit;
  }

  getNumberOfReplays(): number {
    return this.numberOfReplays;
  }

  getIfHasFrontImageLayer(): boolean {
    return this.hasFrontImageLayer;
  }

  getIfHasBackImageLayer(): boolean {
    return this.hasBackImageLayer;
  }

  getIfFrontImageLayerIsEmpty(): boolean {
    return this.frontImageLayerIsEmpty;
  }

  getIfBackImageLayerIsEmpty(): boolean {
    return this.backImageLayerIsEmpty;
  }

  private tell(change: SignChange): void {
    if (settings.clSignPlay) console.log(`[SignState] ${this.videoId} ${change}`);
    notify(`Sign ${this.videoId} ${change}`);
  }
}
