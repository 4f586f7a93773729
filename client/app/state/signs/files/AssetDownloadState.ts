import type { StoredDownloadState } from '@/state/core/signAssetTypes';

/** The download record of one file. Type and id are its keys in `gState.assetDownloadStateObjects`. */
export class AssetDownloadState {
  /** Set if an earlier version of the app downloaded the file. */
  hash?: string;
  msDownload?: number;
  msLastPlayFail?: number;
  /** Attempts since the last successful download. */
  downloadTryCount?: number;
  /** The file has the name that `getFilePath` returns today. */
  safeFilename?: boolean;
  /** Set by a developer who tests how a broken file is handled. */
  fileDestroyedOnPurpuse?: boolean;

  constructor(stored: StoredDownloadState = {}) {
    if (stored.hash) this.hash = stored.hash;
    if (stored.msDownload) this.msDownload = stored.msDownload;
    if (stored.msLastPlayFail) this.msLastPlayFail = stored.msLastPlayFail;
    if (stored.downloadTryCount) this.downloadTryCount = stored.downloadTryCount;
    const safeFilename = stored.safeFilename ?? stored.androidSafeFilename;
    if (safeFilename !== undefined) this.safeFilename = safeFilename;
  }

  setHash(hash: string): void {
    this.hash = hash;
  }

  setSafeFilename(): void {
    this.safeFilename = true;
  }

  setDownloadTryCount(count: number): void {
    this.downloadTryCount = count;
  }

  registerPlayError(): void {
    this.msLastPlayFail = Date.now();
  }

  /** Whether the file can be used. A file that failed to play is valid again after a new download. */
  getIfAssumedValid(): boolean {
    if (!this.hash && !this.msDownload) return false;
    return !this.msLastPlayFail || (this.msDownload ?? 0) > this.msLastPlayFail;
  }
}
