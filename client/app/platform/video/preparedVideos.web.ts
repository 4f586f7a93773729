/** Video elements that have loaded and decoded the first picture, by their address. The ones used last come last. */
const ready = new Map<string, HTMLVideoElement>();
/** Browsers stop loading further videos when a page has dozens of them. */
const MOST_KEPT = 10;

function createVideo(address: string): HTMLVideoElement {
  const video = document.createElement('video');
  // Browsers let only silent videos inside the page start by themselves
  video.muted = true;
  video.playsInline = true;
  video.disableRemotePlayback = true;
  video.preload = 'auto';
  video.src = address;
  return video;
}

/** Loads the videos, so that `takeVideo` gives them without a wait. */
export function prepareVideos(addresses: string[]): void {
  for (const address of addresses.slice(0, MOST_KEPT)) {
    const video = ready.get(address);
    // Without a network it failed, and never tries again
    keep(address, video && !video.error ? video : createVideo(address));
  }
}

function keep(address: string, video: HTMLVideoElement): void {
  ready.delete(address);
  ready.set(address, video);
  for (const [oldAddress, oldVideo] of ready) {
    if (ready.size <= MOST_KEPT) return;
    ready.delete(oldAddress);
    discard(oldVideo);
  }
}

/** Frees what the browser holds for a video. That takes a while, and a press may wait for its answer. */
function discard(video: HTMLVideoElement): void {
  setTimeout(() => {
    video.removeAttribute('src');
    video.load();
  });
}

/** An element for the caller alone. */
export function takeVideo(address: string): HTMLVideoElement {
  const video = ready.get(address);
  ready.delete(address);
  return video && !video.error ? video : createVideo(address);
}

/** The next one who shows the same video gets the element, at its beginning. */
export function giveVideoBack(video: HTMLVideoElement): void {
  video.pause();
  video.remove();
  const address = video.getAttribute('src');
  if (!address || video.error || ready.has(address)) {
    discard(video);
    return;
  }
  video.currentTime = 0;
  keep(address, video);
}

const pictures = new Map<string, HTMLImageElement>();
const MOST_PICTURES = 30;

/** The browser keeps a picture ready as long as somebody holds it. */
export function preparePictures(addresses: string[]): void {
  for (const address of addresses) {
    const known = pictures.get(address);
    const picture = known && !getIfFailed(known) ? known : new Image();
    if (!picture.src) picture.src = address;
    pictures.delete(address);
    pictures.set(address, picture);
  }
  for (const address of [...pictures.keys()].slice(0, -MOST_PICTURES)) pictures.delete(address);
}

function getIfFailed(picture: HTMLImageElement): boolean {
  return picture.complete && picture.naturalWidth === 0;
}
