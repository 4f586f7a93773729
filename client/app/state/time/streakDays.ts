const MS_PER_DAY = 86_400_000;
/** Lessons before 4:00 count for the day before. */
const FIRST_HOUR = 4;

/** A day of a streak, as days before today. Future days are negative. */
export interface DayEntry {
  daysAgo: number;
  activeDay?: true;
  breakDay?: true;
  /** Set for future days. */
  empty?: true;
}

/** A streak: its first and last day and its length. A single missed day doesn't end a streak, and counts. */
export interface StreakRecord {
  start_daysAgo: number;
  end_daysAgo: number;
  length: number;
  wasEnded: boolean;
}

/** Returns the start of today in epoch milliseconds. */
export function getStartOfStreakDay(): number {
  const start = new Date();
  if (start.getHours() < FIRST_HOUR) start.setDate(start.getDate() - 1);
  return start.setHours(FIRST_HOUR, 0, 0, 0);
}

export function getNumberOfDaysAgo(time: number): number {
  return Math.ceil((getStartOfStreakDay() - time) / MS_PER_DAY);
}

/** Returns the weekday, 0 for Sunday. */
export function getWeekdayOfStreakDay(daysAgo: number): number {
  const day = new Date(getStartOfStreakDay());
  day.setDate(day.getDate() - daysAgo);
  return day.getDay();
}
