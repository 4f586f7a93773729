/** What is no number above 0 counts as the normal rate. */
export function toPlaybackRate(rate: unknown): number {
  return typeof rate === 'number' && rate > 0 ? rate : 1;
}
