const MS_PER_DAY = 86_400_000;
/** What is learned after midnight still counts for the evening before. */
const FIRST_HOUR = 4;

/** A day of a streak, counted back from today. Days that are still to come have negative numbers. */
export interface DayEntry {
  daysAgo: number;
  activeDay?: true;
  breakDay?: true;
  /** Still to come. */
  empty?: true;
}

/** Days from the first to the last active one. A single missed day does not end a streak, and counts. */
export interface StreakRecord {
  start_daysAgo: number;
  end_daysAgo: number;
  length: number;
  wasEnded: boolean;
}

/** When today began, in epoch milliseconds. */
export function getStartOfStreakDay(): number {
  const start = new Date();
  if (start.getHours() < FIRST_HOUR) start.setDate(start.getDate() - 1);
  return start.setHours(FIRST_HOUR, 0, 0, 0);
}

export function getNumberOfDaysAgo(time: number): number {
  return Math.ceil((getStartOfStreakDay() - time) / MS_PER_DAY);
}

/** 0 for Sunday. */
export function getWeekdayOfStreakDay(daysAgo: number): number {
  const day = new Date(getStartOfStreakDay());
  day.setDate(day.getDate() - daysAgo);
  return day.getDay();
}
