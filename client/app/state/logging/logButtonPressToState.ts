import { gState } from '@/state/core/gState';

/** Stores the latest three presses, for analytics and error reports. */
export function logButtonPressToState(id: string, type: string): void {
  gState.thirdLastButtonPressId = gState.secondLastButtonPressId;
  gState.secondLastButtonPressId = gState.lastButtonPressId;
  gState.lastButtonPressId = id;
  gState.lastButtonPressType = type;
  gState.lastButtonPressPage = gState.activePage;
  gState.lastButtonPressPageCount = gState.pageHistory.length;
}
