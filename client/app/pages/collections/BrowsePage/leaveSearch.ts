import { getInputField } from '@/components/generic/inputField/InputFieldObj';
import { doSearch } from '@/state/collections/search/doSearch';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { resetInputField } from '../resetInputField';

/** Leads from a result back to the others, and from what was found back to the collections. */
export function leaveSearch(): void {
  const { searchToComeBackTo } = gState;
  gState.searchToComeBackTo = null;
  if (searchToComeBackTo) {
    getInputField('search')?.setValue(searchToComeBackTo);
    doSearch({ queryStr: searchToComeBackTo, fromLink: true });
    return;
  }
  resetInputField('search');
  gState.activeSearchFieldSign = null;
  notify('Page update');
}
