/** Prefetches videos in browsers. Does nothing on phones, which download signs. */
export function prepareVideos(_urls: string[]): void {}

export function preparePictures(_urls: string[]): void {}
export function preparePicturesOfApp(_urls: string[]): void {}
