import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import { getDaysSince } from '@/state/time/timeSince';

/** Waits longer after each "not now". */
const daysUntilNextQuestion = [2, 3, 7, 14, 30];
const WEIGHT_OF_DAYS = 0.4;
const WEIGHT_OF_ACTIVE_DAYS = 0.6;

/** Returns whether to ask the learner (again) about reminders. */
export function getIfTimeForNilaNotificationsPage_native(): boolean {
  if (build.isWeb) return false;
  const { appInstance } = gState;
  if (!appInstance) {
    report('getIfTimeForNilaNotificationsPage: !appInstance');
    return false;
  }
  if (appInstance.getIfNotificationsArePresumedAllowed()) return false;
  if (appInstance.getIfUserHasSaidYesToNotifications()) return false;

  const refusals = appInstance.timesUserSaidNotNowToNotifications ?? [];
  const last = refusals.at(-1);
  if (!last) return true;
  const lastRefusal = new Date(last);
  const activeDays = (appInstance.getDaysOfActivity() ?? []).filter((day) => day > lastRefusal).length;
  const score = WEIGHT_OF_DAYS * getDaysSince(lastRefusal)! + WEIGHT_OF_ACTIVE_DAYS * activeDays;
  return score >= (daysUntilNextQuestion[refusals.length - 1] ?? daysUntilNextQuestion.at(-1)!);
}
