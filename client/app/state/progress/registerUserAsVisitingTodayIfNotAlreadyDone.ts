import { gState } from '@/state/core/gState';
import { saveStatsObj } from './saveStatsObj';
import { datesAreWithinSameDay } from './visits';

export function registerUserAsVisitingTodayIfNotAlreadyDone(): void {
  try {
    const stats = gState.statsObject;
    if (!stats) throw new Error('941006240d');
    const now = new Date();
    const latestVisit = stats.getDaysUserVisitedApp().at(-1);
    if (latestVisit && datesAreWithinSameDay(latestVisit, now)) return;
    stats.registerUserAsVisitingApp(now);
    saveStatsObj();
  } catch (error) {
    report('registerUserAsVisitingTodayIfNotAlreadyDone', error);
  }
}
