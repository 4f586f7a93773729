type StoredTime = Date | number | string;

/** Returns the age of a time as a short text: 0.25s, 12s, 1.5m, 2h. Returns other values unchanged. */
export function getHowLongStr<Value>(time: Value): string | Value {
  const ms = time instanceof Date || typeof time === 'number' ? Number(time) : Date.parse(String(time));
  if (!Number.isFinite(ms)) return time;
  const exactSeconds = (Date.now() - ms) / 1000;
  const seconds = round(exactSeconds, exactSeconds < 1 ? 3 : 1);
  if (seconds < 60) return `${seconds}s`;
  if (seconds < 3600) return `${round(seconds / 60, 1)}m`;
  return `${round(seconds / 3600, 1)}h`;
}

function round(value: number, digits: number): number {
  return Number(value.toFixed(digits));
}

/** Converts stored times to dates. Returns null, undefined and lists of dates unchanged. */
export function ensureDateClass(time: StoredTime): Date;
export function ensureDateClass(times: StoredTime[]): Date[];
export function ensureDateClass(time: StoredTime | null | undefined): Date | null | undefined;
export function ensureDateClass(
  time: StoredTime | StoredTime[] | null | undefined,
): Date | Date[] | null | undefined {
  try {
    if (time === null || time === undefined) return time;
    if (!Array.isArray(time)) return toDate(time);
    if (time.length === 0 || time[time.length - 1] instanceof Date) return time as Date[];
    return time.map(toDate);
  } catch (error) {
    reportLocal('ensureDateClass', error);
    return null;
  }
}

function toDate(time: StoredTime): Date {
  return time instanceof Date ? time : new Date(time);
}

/** Converts a stored time to a date. Throws if it is invalid, because it would break comparisons. */
export function toValidDate(time: StoredTime): Date {
  const date = ensureDateClass(time);
  if (Number.isNaN(date.getTime())) throw new Error(`No time: ${time}`);
  return date;
}

export function waitNMs(ms: number): Promise<void> {
  if (!ms && ms !== 0) throw new Error('912da0efc0');
  return new Promise((resolve) => setTimeout(resolve, ms));
}
