const MINUTES_PER_DAY = 1440;
/** Reminds this long before the time at which the learner started. */
const MINUTES_AHEAD = 10;
const DAILY_HOUR = 17;
const EVENING_HOUR = 19;

/** Returns the hour at which the learner usually has time, or null. */
function getUsualHour(lastActive: Date | null): number | null {
  if (!lastActive) return null;
  const minutes = lastActive.getHours() * 60 + lastActive.getMinutes() - MINUTES_AHEAD;
  return ((minutes + MINUTES_PER_DAY) % MINUTES_PER_DAY) / 60;
}

/** Returns the hour of the first of two reminders on a day, before 18:00. */
export function getFractionalHourNotificationWindow1(lastActive: Date | null): number {
  const hour = DAILY_HOUR + Math.random();
  return Math.min(getUsualHour(lastActive) ?? hour, hour);
}

/** Returns the hour of the second of two reminders on a day, after 19:00. */
export function getFractionalHourNotificationWindow2(lastActive: Date | null): number {
  const hour = EVENING_HOUR + Math.random();
  return Math.max(getUsualHour(lastActive) ?? hour, hour);
}

/** Returns the hour of a day's only reminder. */
export function getSingleHour(lastActive: Date | null): number {
  return getUsualHour(lastActive) ?? EVENING_HOUR + Math.random();
}

/** Returns whether the time belongs to a second reminder. */
export function getIfInEvening(time: Date): boolean {
  return time.getHours() >= EVENING_HOUR;
}
