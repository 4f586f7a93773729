/** Videos that have loaded and decoded their first frame, by URL, least recently used first. */
const ready = new Map<string, HTMLVideoElement>();
/** Browsers stop loading further videos when a page has dozens of them. */
const MOST_READY = 10;

/** Prefetches that wait for a connection, by URL. Those of the latest call come last. */
const queue = new Map<string, () => HTMLVideoElement | HTMLImageElement>();
const MOST_QUEUED = 20;
const loading = new Set<HTMLVideoElement | HTMLImageElement>();
/** A browser has six connections to a server. The app needs some of them while the server draws signs. */
const MOST_LOADING = 3;

function enqueue(url: string, startLoading: () => HTMLVideoElement | HTMLImageElement): void {
  queue.delete(url);
  queue.set(url, startLoading);
  for (const oldUrl of [...queue.keys()].slice(0, -MOST_QUEUED)) queue.delete(oldUrl);
  loadNext();
}

function loadNext(): void {
  for (const [url, startLoading] of queue) {
    if (loading.size >= MOST_LOADING) return;
    queue.delete(url);
    const element = startLoading();
    loading.add(element);
    const handleEnd = () => loading.delete(element) && loadNext();
    // Phones that save data suspend a video before its first frame
    for (const event of ['load', 'loadeddata', 'suspend', 'emptied', 'error']) {
      element.addEventListener(event, handleEnd);
    }
  }
}

function createVideo(url: string): HTMLVideoElement {
  const video = document.createElement('video');
  // Browsers autoplay only muted inline videos
  video.muted = true;
  video.playsInline = true;
  video.disableRemotePlayback = true;
  video.preload = 'auto';
  video.src = url;
  return video;
}

/** Prefetches a video, so that `takeVideo` returns it ready to play. */
export function prepareVideo(url: string): void {
  const video = ready.get(url);
  // A video that failed without a network never retries
  if (video && !video.error) cacheVideo(url, video);
  else enqueue(url, () => cacheVideo(url, createVideo(url)));
}

function cacheVideo(url: string, video: HTMLVideoElement): HTMLVideoElement {
  ready.delete(url);
  ready.set(url, video);
  for (const [oldUrl, oldVideo] of [...ready].slice(0, -MOST_READY)) {
    ready.delete(oldUrl);
    discard(oldVideo);
  }
  return video;
}

/** Frees the memory of a video, in a task of its own: that is slow, and a press may be waiting. */
function discard(video: HTMLVideoElement): void {
  setTimeout(() => {
    video.removeAttribute('src');
    video.load();
  });
}

/** Returns a video element that nobody else uses. */
export function takeVideo(url: string): HTMLVideoElement {
  const video = ready.get(url);
  ready.delete(url);
  queue.delete(url);
  return video && !video.error ? video : createVideo(url);
}

/** Rewinds the video and keeps it for the next `takeVideo` with its URL. */
export function giveVideoBack(video: HTMLVideoElement): void {
  video.pause();
  video.remove();
  const url = video.getAttribute('src');
  if (!url || video.error || ready.has(url)) {
    discard(video);
    return;
  }
  video.currentTime = 0;
  cacheVideo(url, video);
}

/** Browsers keep a picture decoded as long as something refers to its element. */
const signPictures = new Map<string, HTMLImageElement>();
const MOST_SIGN_PICTURES = 30;
const appPictures = new Map<string, HTMLImageElement>();

/** Prefetches a picture that comes with the signs. Only the latest are kept. */
export function preparePicture(url: string): void {
  const picture = signPictures.get(url);
  if (picture && !getIfFailed(picture)) cachePicture(url, picture);
  else enqueue(url, () => cachePicture(url, loadPicture(url)));
}

function cachePicture(url: string, picture: HTMLImageElement): HTMLImageElement {
  signPictures.delete(url);
  signPictures.set(url, picture);
  for (const oldUrl of [...signPictures.keys()].slice(0, -MOST_SIGN_PICTURES)) signPictures.delete(oldUrl);
  return picture;
}

export function preparePicturesOfApp(urls: string[]): void {
  for (const url of urls) {
    const picture = appPictures.get(url);
    if (!picture || getIfFailed(picture)) appPictures.set(url, loadPicture(url));
  }
}

function loadPicture(url: string): HTMLImageElement {
  const picture = new Image();
  picture.src = url;
  return picture;
}

function getIfFailed(picture: HTMLImageElement): boolean {
  return picture.complete && picture.naturalWidth === 0;
}
