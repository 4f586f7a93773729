import { normalizeFontFamily } from '@/layout/text/textWidth';

/** The app's own name of a face, also for weights and for words such as "bold". */
export function normalizeFontFamilyKey(fontFamily: string | number): string {
  return normalizeFontFamily(String(fontFamily));
}
