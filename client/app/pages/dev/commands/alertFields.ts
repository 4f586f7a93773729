import { showAlert } from '@/platform/touch/alert';
import { gState } from '@/state/core/gState';
import { hideIfPrivate, redactSecrets } from '@/state/logging/redactSecrets';

/** Shows the values of a field in `gState`, the globals and the learner's statistics. Ignores case. */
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

/** Quotes texts, so that empty ones are visible. */
const toJsonText = (value: unknown) =>
  typeof value === 'string' ? JSON.stringify(value) : redactSecrets(value, 2);
