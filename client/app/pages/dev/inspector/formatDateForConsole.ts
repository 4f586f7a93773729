import { twoDigits } from '@/state/basics/strings';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Longest first. */
const units = [
  ['year', 365.25 * DAY],
  ['month', 30.44 * DAY],
  ['week', 7 * DAY],
  ['day', DAY],
  ['hour', HOUR],
  ['minute', MINUTE],
  ['second', SECOND],
] as const;

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** Returns "2024 Mar-05 14:03:09 (+7ms) UTC [2.5 hours ago]", or an empty text for an invalid date. */
export function formatDateForConsole(value: unknown): string {
  const date = value instanceof Date ? value : new Date(value as string | number);
  if (Number.isNaN(date.getTime())) return '';
  const day = `${date.getUTCFullYear()} ${months[date.getUTCMonth()]}-${twoDigits(date.getUTCDate())}`;
  const time = [date.getUTCHours(), date.getUTCMinutes(), date.getUTCSeconds()].map(twoDigits).join(':');
  return `${day} ${time} (+${date.getUTCMilliseconds()}ms) UTC [${getRelativeTimeDescription(date)}]`;
}

export function getRelativeTimeDescription(date: Date): string {
  const msAgo = Date.now() - date.getTime();
  const distance = Math.abs(msAgo);
  const [unit, length] = units.find(([, ms]) => distance >= ms) ?? units.at(-1)!;
  const count = Math.round((distance / length) * 10) / 10;
  const text = `${count} ${unit}${count === 1 ? '' : 's'}`;
  return msAgo < 0 ? `in ${text}` : `${text} ago`;
}
