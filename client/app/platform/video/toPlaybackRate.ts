/** Returns 1 for anything but a number above 0. */
export function toPlaybackRate(rate: unknown): number {
  return typeof rate === 'number' && rate > 0 ? rate : 1;
}
