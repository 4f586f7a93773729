import { otherTabs } from '@/platform/storage/otherTabs';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { addUserObjectsToState } from '@/state/progress/addUserObjectsToState';
import { noteThatHistoriesMustBeCompared } from '@/state/progress/exchange/historiesVersion';
import { showProgressFromElsewhere } from '@/state/progress/exchange/showProgressFromElsewhere';
import { readUserObjectsOfDevice } from './fetchUserObjectsFromAsyncStorage';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';

let hasNews = false;

/** To be called once, at the start of the app. */
export function followOtherTabs(): void {
  otherTabs.onStore((key) => {
    if (key === getUserObjectsStorageKey()) hasNews = true;
    if (key !== 'authToken') return;
    // Somebody has logged in or out there: nothing of this tab may be saved any more
    settings.dontUpdateScreen = true;
    otherTabs.restartThisTab();
  });
}

/** To be called before everything is written, which would else undo what another tab has saved. */
export function takeProgressOfOtherTabs(): void {
  if (!hasNews) return;
  hasNews = false;
  const { statsObject, ...histories } = readUserObjectsOfDevice() ?? {};
  addUserObjectsToState({ statsObject });
  gState.localObjWasBehind = false;
  addUserObjectsToState(histories);
  // The other tab may close before it has sent them
  if (gState.localObjWasBehind) noteThatHistoriesMustBeCompared();
  showProgressFromElsewhere();
}
