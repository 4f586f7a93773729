import { goPage } from '@/navFlow/goPage';
import { sandboxLearner } from '../sandboxLearner';
import { endSession, recordThrownError, startSession } from './session';

/** Runs `play` in the sandbox and records the session. Returns whether it succeeded. */
export async function runSession(testKey: string | undefined, play: () => Promise<void>): Promise<boolean> {
  startSession(testKey);
  let restoreLearner: (() => Promise<void>) | undefined;
  try {
    restoreLearner = sandboxLearner();
    await play();
    endSession(true);
    return true;
  } catch (error) {
    recordThrownError(error);
    endSession(false);
    return false;
  } finally {
    await restoreLearner?.();
  }
}

/** Opens the results page, or re-renders it if it is open. */
export function showResults(): void {
  goPage('AutoPlayResultsPage');
  notify('Page update');
}
