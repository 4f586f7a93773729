import { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { gState } from '@/state/core/gState';
import { tryAuthFieldsSubmit } from './tryAuthFieldsSubmit';

/** Gives the active page its one field, ready to be written in. Who comes back finds what was written. */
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
