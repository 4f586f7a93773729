import { getWeekdayOfStreakDay } from '@/state/time/streakDays';
import { trans } from './trans';

const names = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;

export function getDayName(daysAgo: number): string {
  return trans(names[getWeekdayOfStreakDay(daysAgo)]!);
}
