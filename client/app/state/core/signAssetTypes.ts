export const downloadableAssetTypes = [
  'SIGN-JPG-IMAGE',
  'SIGN-MP4-VIDEO',
  'LU-ILLUSTRATION-PNG-IMAGE',
] as const;
export type DownloadableAssetType = (typeof downloadableAssetTypes)[number];

export const preloadableAssetTypes = [
  'SIGN-JPG-IMAGE',
  'SIGN-MP4-VIDEO',
  'SIGN-MP4-IMAGE',
  'LU-ILLUSTRATION-PNG-IMAGE',
] as const;
export type PreloadableAssetType = (typeof preloadableAssetTypes)[number];
export type AssetType = PreloadableAssetType;

/** The stored form of a download record. Fields without a value are missing. */
export type StoredDownloadState = Partial<
  Pick<App.AssetDownloadState, 'hash' | 'msDownload' | 'msLastPlayFail' | 'downloadTryCount' | 'safeFilename'>
> & {
  /** The name of `safeFilename` in earlier versions. */
  androidSafeFilename?: boolean;
};

/** Download records by asset type, then by LU or video id. Stored records are plain objects. */
export type AssetDownloadStateObjects = Partial<
  Record<DownloadableAssetType, Record<string, App.AssetDownloadState | StoredDownloadState>>
>;
