const MS_PER_DAY = 86_400_000;

export function getStartOfDay(time: Date | number = Date.now()): Date {
  return new Date(new Date(time).setHours(0, 0, 0, 0));
}

/** Returns the calendar days between two times. Rounds, because clock changes shorten or lengthen a day. */
export function getDaysBetween(from: Date, to: Date): number {
  return Math.round((getStartOfDay(to).getTime() - getStartOfDay(from).getTime()) / MS_PER_DAY);
}

/** Returns a time on a later day. `hour` can have a fraction: 17.25 is 17:15. */
export function getTimeOnDay(start: Date, daysLater: number, hour: number): Date {
  const minutes = Math.round((hour % 1) * 60);
  return new Date(
    start.getFullYear(),
    start.getMonth(),
    start.getDate() + daysLater,
    Math.floor(hour),
    minutes,
  );
}
