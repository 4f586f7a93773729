import { gState } from '@/state/core/gState';

/** Returns what `PopupBox` has to show. */
export function getOpenPopup() {
  return gState.modalOptionObj ?? gState.popupLearnContent ?? gState.popupLU ?? gState.popupBoxObj;
}
