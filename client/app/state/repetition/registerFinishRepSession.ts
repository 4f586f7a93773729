import { gState } from '@/state/core/gState';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { RepSessionCompletion } from '@/state/progress/records/RepSessionCompletion';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { considerCalculatingStreakStuff } from '@/state/streaks/considerCalculatingStreakStuff';
import { getStreakCount } from '@/state/streaks/getStreakCount';

const MINUTE_MS = 60_000;

/** Records the end of the running practice session. A second call for the same one changes nothing. */
export function registerFinishRepSession(): void {
  const { statsObject, activeRepSession, streakCountOnEnter } = gState;
  if (activeRepSession?.endIsRegistered) return;
  rememberActiveMinute();
  if (!statsObject) throw new Error('57758063bc');
  if (!activeRepSession) throw new Error('f366f885c0');
  activeRepSession.endIsRegistered = true;

  const completion = new RepSessionCompletion({
    isFlashcardRepetition: activeRepSession.getIfFlashcardRepetition(),
    isTaskRepetition: activeRepSession.getIfTaskRepetition(),
    collectionId: activeRepSession.getCollectionId(),
    score0to1: activeRepSession.getScore0to1(),
    whenStarted: activeRepSession.getWhenStarted(),
    whenCompleted: new Date(),
  });
  statsObject.addRepCompletion(completion);
  gState.lastCompletedRepCompletion = completion;
  considerCalculatingStreakStuff();
  if (typeof streakCountOnEnter === 'number') {
    gState.streakWasJustExtended = getStreakCount() > streakCountOnEnter;
  }
  saveStatsObjInABit();
  if (!getIfSavingIsOff()) globalThis.setNotifications?.();
  globalThis.trackActivityCompleted?.();
}

/** The streak survives the loss of the statistics. */
function rememberActiveMinute(): void {
  if (getIfSavingIsOff()) return;
  try {
    secondaryStorage.addVal('STREAK_MS', Math.round(Date.now() / MINUTE_MS) * MINUTE_MS);
  } catch (error) {
    reportLocal('6b156de', error);
  }
}

globalThis.registerFinishRepSession = registerFinishRepSession;
