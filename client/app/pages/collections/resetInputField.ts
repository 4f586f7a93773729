import { getInputField, type InputFieldId } from '@/components/generic/inputField/InputFieldObj';

export function resetInputField(id: InputFieldId): void {
  try {
    getInputField(id)?.resetValue();
  } catch (error) {
    report('e8def5c6556b2', error);
  }
}
