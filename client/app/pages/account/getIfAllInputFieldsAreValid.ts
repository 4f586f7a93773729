import { gState } from '@/state/core/gState';

export function getIfAllInputFieldsAreValid(): boolean {
  if (!gState.activeInputFields) throw new Error('01a9476f31');
  return gState.activeInputFields.every((field) => field.isValid());
}
