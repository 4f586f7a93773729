const MINUTES_PER_DAY = 1440;
/** A little earlier than the learner began. */
const MINUTES_AHEAD = 10;
const DAILY_HOUR = 17;
const EVENING_HOUR = 19;

/** The hour at which the learner is likely to have time, or nothing when it is not known. */
function getUsualHour(lastActive: Date | null): number | null {
  if (!lastActive) return null;
  const minutes = lastActive.getHours() * 60 + lastActive.getMinutes() - MINUTES_AHEAD;
  return ((minutes + MINUTES_PER_DAY) % MINUTES_PER_DAY) / 60;
}

/** For the first of two reminders on a day: before six in the evening. */
export function getFractionalHourNotificationWindow1(lastActive: Date | null): number {
  const hour = DAILY_HOUR + Math.random();
  return Math.min(getUsualHour(lastActive) ?? hour, hour);
}

/** For the second one: after seven. */
export function getFractionalHourNotificationWindow2(lastActive: Date | null): number {
  const hour = EVENING_HOUR + Math.random();
  return Math.max(getUsualHour(lastActive) ?? hour, hour);
}

/** For the only reminder on a day. */
export function getSingleHour(lastActive: Date | null): number {
  return getUsualHour(lastActive) ?? EVENING_HOUR + Math.random();
}

/** Which of the two a reminder was. */
export function getIfInEvening(time: Date): boolean {
  return time.getHours() >= EVENING_HOUR;
}
