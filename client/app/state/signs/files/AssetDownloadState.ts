import type { StoredDownloadState } from '@/state/core/signAssetTypes';

/** Whether the file of one sign asset is on the device. Its kind and id are those under which it is registered. */
export class AssetDownloadState {
  /** An earlier version of the app downloaded the file. */
  hash?: string;
  msDownload?: number;
  msLastPlayFail?: number;
  /** Downloads that were begun since the last that succeeded. */
  downloadTryCount?: number;
  /** The file has the name that `getFilePath` gives today. */
  safeFilename?: boolean;
  /** A developer wants to see what becomes of a broken file. */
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

  /** A file that failed to play counts again when it has been downloaded anew. */
  getIfAssumedValid(): boolean {
    if (!this.hash && !this.msDownload) return false;
    return !this.msLastPlayFail || (this.msDownload ?? 0) > this.msLastPlayFail;
  }
}
