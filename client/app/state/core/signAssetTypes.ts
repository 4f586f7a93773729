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
export type AssetType = PreloadableAssetType;

/** The stored form of a download record. Fields are there only when set. */
export type StoredDownloadState = Partial<
  Pick<App.AssetDownloadState, 'hash' | 'msDownload' | 'msLastPlayFail' | 'downloadTryCount' | 'safeFilename'>
> & {
  /** What `safeFilename` was called in earlier versions. */
  androidSafeFilename?: boolean;
};

/** From asset type to the download records by LU or video id. What was read from the store is still plain. */
export type AssetDownloadStateObjects = Partial<
  Record<DownloadableAssetType, Record<string, App.AssetDownloadState | StoredDownloadState>>
>;
