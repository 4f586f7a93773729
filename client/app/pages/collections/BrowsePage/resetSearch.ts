import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { resetInputField } from '../resetInputField';

/** Leads from what was found back to the collections. */
export function resetSearch(): void {
  resetInputField('search');
  gState.activeSearchFieldSign = null;
  notify('Page update');
}
