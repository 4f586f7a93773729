// Visits are counted by UTC days, so that devices in two time zones agree.

/** Returns whether both times are on the same UTC day. */
export function datesAreWithinSameDay(first: Date, second: Date): boolean {
  if (!(first instanceof Date)) throw new Error('djiuawjdaiuw');
  if (!(second instanceof Date)) throw new Error('njwjanjakww');
  return getDayKeyFromDate(first) === getDayKeyFromDate(second);
}

/** Returns the UTC day as "2026-12-31", or null for an invalid time. */
export function getDayKeyFromDate(time: Date | string | number | null | undefined): string | null {
  if (!time) return null;
  const date = new Date(time);
  return Number.isNaN(date.getTime()) ? null : date.toISOString().slice(0, 10);
}
