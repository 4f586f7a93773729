/** Prefetches videos in browsers. Does nothing on phones, which download signs. */
export function prepareVideo(_url: string): void {}

export function preparePicture(_url: string): void {}
export function preparePicturesOfApp(_urls: string[]): void {}
