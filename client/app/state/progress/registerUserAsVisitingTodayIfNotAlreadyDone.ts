import { gState } from '@/state/core/gState';
import { datesAreWithinSameDay } from '@/state/time/utcDays';
import { saveStatsObj } from './saveStatsObj';

export function registerUserAsVisitingTodayIfNotAlreadyDone(): void {
  try {
    const stats = gState.statsObject;
    if (!stats) throw new Error('941006240d');
    const now = new Date();
    // Checks all visits, because a wrong clock may have stored future ones
    if (stats.getDaysUserVisitedApp().some((visit) => datesAreWithinSameDay(visit, now))) return;
    stats.registerUserAsVisitingApp(now);
    saveStatsObj();
  } catch (error) {
    report('registerUserAsVisitingTodayIfNotAlreadyDone', error);
  }
}
