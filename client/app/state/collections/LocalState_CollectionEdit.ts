import type { VideoId } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';

/** State of adding signs to a collection. Outlives its pages. */
export const LocalState_CollectionEdit = {
  /** "SEARCH" shows the search field with its results. */
  state: 'LIST' as 'LIST' | 'SEARCH',
  /** The opened sign. */
  activeLU: null as LanguageUnit | null,
  /** The chosen video of the opened sign. Defaults to the first. */
  activeVariant: null as VideoId | null,
};

/** Resets the state before a search for signs. */
export function startAddingSigns(): void {
  Object.assign(LocalState_CollectionEdit, { state: 'SEARCH', activeLU: null, activeVariant: null });
}
