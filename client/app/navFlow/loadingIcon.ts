import { gState } from '@/state/core/gState';
import { notify, sub, unsub } from '@/state/core/notify';

/** Shows dots instead of texts in all buttons, until turned off or another page opens. */
export function turnOnLoadingIcon(): void {
  gState.loadingIconIsActive = true;
  sub('Page was changed', endWithPage);
  notify('Loading icon was turned on or off');
}

/** Runs before the next page renders. */
function endWithPage(): void {
  unsub('Page was changed', endWithPage);
  turnOffLoadingIconButDontNotify();
}

export function turnOffLoadingIconAndNotify(): void {
  turnOffLoadingIconButDontNotify();
  notify('Loading icon was turned on or off');
}

/** Skips the notification, because another page is about to render. */
export function turnOffLoadingIconButDontNotify(): void {
  gState.loadingIconIsActive = false;
}
