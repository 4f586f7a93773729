import type { LanguageUnit } from '@/state/content/LanguageUnit';

/** Kinds of sign assets that can be downloaded. */
export const downloadableAssetTypes = [
  'SIGN-JPG-IMAGE',
  'SIGN-MP4-VIDEO',
  'LU-ILLUSTRATION-PNG-IMAGE',
] as const;
export type DownloadableAssetType = (typeof downloadableAssetTypes)[number];

/** Kinds of sign assets that can be preloaded. */
export const preloadableAssetTypes = [
  'SIGN-JPG-IMAGE',
  'SIGN-MP4-VIDEO',
  'SIGN-MP4-IMAGE',
  'LU-ILLUSTRATION-PNG-IMAGE',
] as const;
export type PreloadableAssetType = (typeof preloadableAssetTypes)[number];

/** The download record of one sign asset. Fields are there only when set. */
export interface AssetDownloadState {
  hash?: string;
  msDownload?: number;
  msLastPlayFail?: number;
  downloadTryCount?: number;
  safeFilename?: string;
}

/** From asset type to the download records by LU or video id. */
export type AssetDownloadStateObjects = Partial<
  Record<DownloadableAssetType, Record<string, AssetDownloadState>>
>;

/** The play state of one sign video on screen. */
export interface SignState {
  objectType: 'SignState';
  videoId: string;
  lu: LanguageUnit;
  playOnce?: boolean;
  hasClickedToPlay?: boolean;
  shouldAutoplay?: boolean;
  numberOfReplays?: number;
  hasNotifiedOfStart?: boolean;
  isUnmounted?: boolean;
  numberOfPlaysAttempts?: number;
  isPaused?: boolean;
  wasLoadedOnFirstAttempt?: boolean;
  playSlowDueToInit?: boolean;
  videoSpeedMax?: number;
  lastRegisteredTime?: number;
  msLastOnEnded?: number;
  hasFrontImageLayer?: boolean;
  hasBackImageLayer?: boolean;
  frontImageLayerIsEmpty?: boolean;
  backImageLayerIsEmpty?: boolean;
  getIfUnmounted(): boolean;
  /** Where the video comes from, in a word; with the path for a downloaded file when asked. */
  getVideoSourceDescription(withPath?: boolean): string;
}
