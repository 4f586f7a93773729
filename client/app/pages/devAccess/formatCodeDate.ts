import { twoDigits } from '@/state/basics/strings';

/** Returns "2026 Jun-05 00:50" in the device's time zone, or an empty text for an invalid date. */
export function formatCodeDate(date: Date | null | undefined): string {
  if (!date || Number.isNaN(date.getTime())) return '';
  const month = date.toLocaleString('en-US', { month: 'short' });
  const time = [date.getHours(), date.getMinutes()].map(twoDigits).join(':');
  return `${date.getFullYear()} ${month}-${twoDigits(date.getDate())} ${time}`;
}
