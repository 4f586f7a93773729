import { gState } from '@/state/core/gState';

/** What the pop-up host has to show: the first of them. */
export function getOpenPopup() {
  return gState.modalOptionObj ?? gState.popupLearnContent ?? gState.popupLU ?? gState.popupBoxObj;
}
