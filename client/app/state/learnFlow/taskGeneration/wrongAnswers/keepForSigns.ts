import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLUsAsArr } from '@/state/content/languageUnits';

/**
 * Makes something of all signs when it is first asked for, and keeps it as long as the app has these signs: for the whole
 * run, unless the server sends a new course.
 */
export function keepForSigns<Value extends object>(make: (lus: LanguageUnit[]) => Value): () => Value {
  const kept = new WeakMap<LanguageUnit[], Value>();
  return () => {
    const lus = getLUsAsArr();
    let value = kept.get(lus);
    if (!value) {
      value = make(lus);
      kept.set(lus, value);
    }
    return value;
  };
}
