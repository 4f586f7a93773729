import { memoize } from '@/state/basics/memoize';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLUsAsArr } from '@/state/content/languageUnits';

/** Memoizes a value that is computed from all signs, until the server sends a new course. */
export function memoizeForCourse<Value>(make: (lus: LanguageUnit[]) => Value): () => Value {
  return memoize(getLUsAsArr, make);
}

/** Memoizes `make` per key, such as a sign or a lesson, until the server sends a new course. */
export function memoizeByKey<Key, Value extends object>(make: (key: Key) => Value): (key: Key) => Value {
  const getValues = memoizeForCourse(() => new Map<Key, Value>());
  return (key) => {
    const values = getValues();
    const value = values.get(key) ?? make(key);
    values.set(key, value);
    return value;
  };
}
