import { getInputField } from '@/components/generic/inputField/InputFieldObj';
import { doSearch } from '@/state/collections/search/doSearch';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { resetInputField } from '../resetInputField';

/** Goes back from an opened result to the search results, or from these to the collections. */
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
