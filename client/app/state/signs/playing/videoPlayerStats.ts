type PlayerKind = 'VideoLib' | 'AltVideoPlayer';

export interface PlayerCounts {
  mounts: number;
  unmounts: number;
  renders: number;
}

/** Times in epoch milliseconds, 0 for never. */
interface VideoCounts extends PlayerCounts {
  lastMountAt: number;
  lastUnmountAt: number;
}

interface PlayerStats {
  global: PlayerCounts;
  byVideoId: Map<string, VideoCounts>;
}

const createStats = (): PlayerStats => ({
  global: { mounts: 0, unmounts: 0, renders: 0 },
  byVideoId: new Map(),
});

/** Mounts, unmounts and renders of the video players since launch. High numbers explain stutter. */
const stats: Record<PlayerKind, PlayerStats> = { VideoLib: createStats(), AltVideoPlayer: createStats() };

function count(kind: PlayerKind, videoId: string, what: keyof PlayerCounts): VideoCounts {
  const { global, byVideoId } = stats[kind];
  let ofVideo = byVideoId.get(videoId);
  if (!ofVideo) {
    ofVideo = { mounts: 0, unmounts: 0, renders: 0, lastMountAt: 0, lastUnmountAt: 0 };
    byVideoId.set(videoId, ofVideo);
  }
  global[what]++;
  ofVideo[what]++;
  return ofVideo;
}

export function trackMount(kind: PlayerKind, videoId: string): void {
  count(kind, videoId, 'mounts').lastMountAt = Date.now();
}

export function trackUnmount(kind: PlayerKind, videoId: string): void {
  count(kind, videoId, 'unmounts').lastUnmountAt = Date.now();
}

export function trackRender(kind: PlayerKind, videoId: string): void {
  count(kind, videoId, 'renders');
}

/** Returns the counts of all videos, or of one. */
export function getStats(kind: PlayerKind): PlayerCounts;
export function getStats(kind: PlayerKind, videoId: string): VideoCounts | null;
export function getStats(kind: PlayerKind, videoId?: string): PlayerCounts | null {
  return videoId === undefined ? stats[kind].global : (stats[kind].byVideoId.get(videoId) ?? null);
}

export function resetStats(): void {
  Object.assign(stats, { VideoLib: createStats(), AltVideoPlayer: createStats() });
}
