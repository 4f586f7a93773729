import { gState } from '@/state/core/gState';
import { notify, sub, unsub } from '@/state/core/notify';

/** Buttons show dots in place of their texts: on this page, until it is turned off or the page is left. */
export function turnOnLoadingIcon(): void {
  gState.loadingIconIsActive = true;
  sub('Page was changed', endWithPage);
  notify('Loading icon was turned on or off');
}

/** The next page is drawn after this. */
function endWithPage(): void {
  unsub('Page was changed', endWithPage);
  turnOffLoadingIconButDontNotify();
}

export function turnOffLoadingIconAndNotify(): void {
  turnOffLoadingIconButDontNotify();
  notify('Loading icon was turned on or off');
}

/** For when another page is about to be drawn anyway. */
export function turnOffLoadingIconButDontNotify(): void {
  gState.loadingIconIsActive = false;
}
