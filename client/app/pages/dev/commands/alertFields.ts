import { showAlert } from '@/platform/touch/alert';
import { gState } from '@/state/core/gState';
import { hideIfPrivate, redactSecrets } from '@/state/logging/redactSecrets';

/** Shows every field of that name, in any letter case: of the state, of the globals and of the learner's statistics. */
export function alertFields(name: string): void {
  const wanted = name.toLowerCase();
  for (const place of [gState, globalThis, gState.statsObject ?? {}]) {
    for (const field of Object.getOwnPropertyNames(place)) {
      if (field.toLowerCase() !== wanted) continue;
      const value: unknown = place[field as never];
      if (hideIfPrivate(field, value) === value) showAlert(toJsonText(value));
    }
  }
}

/** Texts in quotes, so that an empty one can be seen. */
const toJsonText = (value: unknown) =>
  typeof value === 'string' ? JSON.stringify(value) : redactSecrets(value, 2);
