const MS_PER_DAY = 86_400_000;

export function getStartOfDay(time: Date | number = Date.now()): Date {
  return new Date(new Date(time).setHours(0, 0, 0, 0));
}

/** Calendar days from one day to another. Days are an hour longer or shorter when the clocks change. */
export function getDaysBetween(from: Date, to: Date): number {
  return Math.round((getStartOfDay(to).getTime() - getStartOfDay(from).getTime()) / MS_PER_DAY);
}

/** The hour can have a fraction: 17.25 is a quarter past five. */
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
