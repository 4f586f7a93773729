import { gState } from '@/state/core/gState';

/** Whether both times lie on the same UTC day. */
export function datesAreWithinSameDay(first: Date, second: Date): boolean {
  if (!(first instanceof Date)) throw new Error('djiuawjdaiuw');
  if (!(second instanceof Date)) throw new Error('njwjanjakww');
  return getDayKeyFromDate(first) === getDayKeyFromDate(second);
}

/** The UTC day as "2026-12-31". Nothing for what is no time. */
export function getDayKeyFromDate(time: Date | string | number | null | undefined): string | null {
  if (!time) return null;
  const date = new Date(time);
  return Number.isNaN(date.getTime()) ? null : date.toISOString().slice(0, 10);
}

export function getIfPageHasBeenVisited(pageName: string): boolean {
  if (!pageName) throw new Error('63d6429f33');
  const stats = gState.statsObject;
  return Boolean(stats?.getWhenPageLastWasVisited(pageName) || stats?.getNumberOfVisitsToPage(pageName));
}

/** However they are ordered. */
export function getMsBetween(first: Date | number, second: Date | number): number | null {
  if (!first) reportLocal('a5074d9139');
  if (!second) reportLocal('c55b72364c');
  return first && second ? Math.abs(Number(first) - Number(second)) : null;
}
