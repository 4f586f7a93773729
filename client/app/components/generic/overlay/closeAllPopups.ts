import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';

export function closeAllPopups(): void {
  gState.popupBoxObj = null;
  gState.modalOptionObj = null;
  gState.popupLU = null;
  gState.secondaryPopupLU = null;
  gState.popupLearnContent = null;
  notify('Popup box was added or removed');
}
