import type { PopupLearnContent } from '@/components/generic/overlay/overlays';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';

/** Shows the content in a pop-up, as in a lesson. */
export function openPreview(learnContent: PopupLearnContent): void {
  gState.popupLearnContent = learnContent;
  notify('Popup box was added or removed');
}
