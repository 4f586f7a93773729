// Visits are counted by these days: two devices of one learner, in two time zones, then mean the same day.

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
