import { normalizeFontFamily } from '@/layout/text/textWidth';

/** Returns the app's font name for a family, a weight, or a word such as "bold". */
export function normalizeFontFamilyKey(fontFamily: string | number): string {
  return normalizeFontFamily(String(fontFamily));
}
