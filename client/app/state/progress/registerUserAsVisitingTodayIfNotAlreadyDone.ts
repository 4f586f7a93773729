import { gState } from '@/state/core/gState';
import { datesAreWithinSameDay } from '@/state/time/utcDays';
import { saveStatsObj } from './saveStatsObj';

export function registerUserAsVisitingTodayIfNotAlreadyDone(): void {
  try {
    const stats = gState.statsObject;
    if (!stats) throw new Error('941006240d');
    const now = new Date();
    // Not only the latest one: a clock that was wrong for a while has left visits of the future
    if (stats.getDaysUserVisitedApp().some((visit) => datesAreWithinSameDay(visit, now))) return;
    stats.registerUserAsVisitingApp(now);
    saveStatsObj();
  } catch (error) {
    report('registerUserAsVisitingTodayIfNotAlreadyDone', error);
  }
}
