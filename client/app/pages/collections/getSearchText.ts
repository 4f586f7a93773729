import { getInputFieldValue } from '@/components/generic/inputField/InputFieldObj';

/** Returns the search text, trimmed, because keyboards add a space after completed words. */
export function getSearchText(id: 'search' | 'add-lu-search' = 'search'): string {
  return getInputFieldValue(id, true)?.trim() ?? '';
}
