import { gState } from '@/state/core/gState';
import { registerFinishRepSession } from '@/state/repetition/registerFinishRepSession';
import { getStreakCount } from '@/state/streaks/getStreakCount';
import { FlowPlan } from './FlowPlan';

/** Ends the running practice session and shows the pages that follow it. */
export function sendPlaceFinishedRepetition(): void {
  registerFinishRepSession();
  const collection = gState.activeRepSession?.getCollection();
  const plan = new FlowPlan();
  plan.addToPlan('FinishedRepetitionPage');
  if (gState.streakWasJustExtended) {
    plan.addToPlan('StreakWasExtendedPage');
    if (getStreakCount() === 1) plan.addToPlan('NilaStreakGoalPage');
  }
  if (globalThis.getIfTimeForNilaNotificationsPage_native?.()) plan.addToPlan('NilaNotificationsPage');
  plan.addToPlan(collection ? 'CollectionPage' : 'ChooseRepetitionTypePage');
  gState.activeFlowPlan = plan;
  plan.goFirstPage();
  if (collection) gState.activeCollection = collection;
}

globalThis.sendPlaceFinishedRepetition = sendPlaceFinishedRepetition;
