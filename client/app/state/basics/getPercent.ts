/** Returns whole percents, rounded down: only a learner without mistakes has 100. */
export function getPercent(score0to1: number | null | undefined): number {
  // 0.58 * 100 is a little less than 58
  return Math.floor((score0to1 || 0) * 100 + 1e-9);
}
