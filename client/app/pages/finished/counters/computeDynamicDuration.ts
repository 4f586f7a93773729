const stepsOfDuration = [
  [3, 300],
  [5, 400],
  [10, 550],
  [20, 700],
] as const;
const LONGEST_MS = 900;

/** Returns how many milliseconds counting to this number takes. */
export function computeDynamicDuration(steps: number): number {
  return stepsOfDuration.find(([most]) => steps <= most)?.[1] ?? LONGEST_MS;
}
