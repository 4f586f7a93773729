import { getInputFieldValue } from '@/components/generic/inputField/InputFieldObj';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { resetInputField } from '../resetInputField';

/** What stands in the search field of the dictionary. */
export function getSearchText(): string {
  return getInputFieldValue('search', true) ?? '';
}

/** Leads from what was found back to the collections. */
export function resetSearch(): void {
  resetInputField('search');
  gState.activeSearchFieldSign = null;
  notify('Page update');
}
