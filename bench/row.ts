/** A phone's processor is about four times slower than this one. */
export const CPU_SLOWDOWN = 4;
export const onPhone = `processor ${CPU_SLOWDOWN} times slower`;

/**
 * A measurement. `bench/NAME.bench.ts` exports a list of rows as `rows`, and optionally an `end` that frees what they hold
 * besides the app.
 */
export interface BenchRow {
  name: string;
  /** Runs the measured thing once. Returns milliseconds, or a number of the given unit. */
  measure: () => number | Promise<number>;
  unit?: string;
  /** What the row is compared with. Runs alternate between the two. */
  baseline?: () => number | Promise<number>;
  /** Limit in the row's unit, or as a ratio to the baseline. The table shows whether it is met. */
  goal?: { atMost: number } | { ratioAtMost: number };
  /** Number of runs, of which the median counts. */
  runs?: number;
}

export function getMedian(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
}

/** Returns how many milliseconds a step takes. */
export async function timeOf(step: () => unknown): Promise<number> {
  const start = performance.now();
  await step();
  return performance.now() - start;
}
