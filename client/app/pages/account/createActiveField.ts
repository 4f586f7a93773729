import { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { gState } from '@/state/core/gState';
import { tryAuthFieldsSubmit } from './tryAuthFieldsSubmit';

/** Creates the active page's input field, focused, with the text of the last visit. */
export function createActiveField(id: 'name' | 'email'): InputFieldObj {
  const { nameGivenInAuthFlow, emailGivenInAuthFlow, activePage } = gState;
  const field = new InputFieldObj({
    id,
    value: (id === 'name' ? nameGivenInAuthFlow : emailGivenInAuthFlow) ?? '',
    initiallySelected: true,
    forceSelect: true,
    onSubmit: tryAuthFieldsSubmit,
    page: activePage,
  });
  gState.activeInputFields = [field];
  return field;
}
