import { getInputFieldValue } from '@/components/generic/inputField/InputFieldObj';

/** What is looked up. Keyboards put a space behind each word that they complete. */
export function getSearchText(id: 'search' | 'add-lu-search' = 'search'): string {
  return getInputFieldValue(id, true)?.trim() ?? '';
}
