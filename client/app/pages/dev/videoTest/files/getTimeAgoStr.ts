const MINUTE = 60_000;
const MINUTES_OF_HOUR = 60;
const MINUTES_OF_DAY = 24 * MINUTES_OF_HOUR;

/** Returns an age such as "1d 2h 3m ago". */
export function getTimeAgoStr(ms?: number): string {
  if (!ms) return '-';
  const minutes = Math.max(0, Math.floor((Date.now() - ms) / MINUTE));
  const days = Math.floor(minutes / MINUTES_OF_DAY);
  const hours = Math.floor((minutes % MINUTES_OF_DAY) / MINUTES_OF_HOUR);
  const parts = [days && `${days}d`, (days || hours) && `${hours}h`, `${minutes % MINUTES_OF_HOUR}m ago`];
  return parts.filter(Boolean).join(' ');
}
