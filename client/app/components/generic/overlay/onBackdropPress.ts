import { gState } from '@/state/core/gState';
import { closeAllPopups } from './closeAllPopups';
import { getOpenPopup } from './getOpenPopup';

/** A press beside the pop-up. The Escape key and the ways back of phones and browsers do the same. False without a pop-up. */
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
