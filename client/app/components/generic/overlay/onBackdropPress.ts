import { gState } from '@/state/core/gState';
import { closeAllPopups } from './closeAllPopups';
import { getOpenPopup } from './getOpenPopup';

/** Handles presses beside the pop-up, the Escape key and back buttons. Returns false without a pop-up. */
export function onBackdropPress(): boolean {
  if (!getOpenPopup()) return false;
  const { popupBoxObj, modalOptionObj, popupLU, popupLearnContent } = gState;
  if (popupBoxObj?.backgroundOnPress) popupBoxObj.backgroundOnPress();
  else if (modalOptionObj || popupLU || popupLearnContent || popupBoxObj?.getIfClosableOnClickOutside()) {
    closeAllPopups();
  }
  return true;
}

globalThis.backOutOfPopup = onBackdropPress;
