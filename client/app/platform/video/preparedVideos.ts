/** Prefetches videos in browsers. Does nothing on phones, which download signs. */
export function prepareVideos(_addresses: string[]): void {}

export function preparePictures(_addresses: string[]): void {}
export function preparePicturesOfApp(_addresses: string[]): void {}
