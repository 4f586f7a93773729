import type { VideoId } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';

/** Where the learner is in filling a collection. It outlives the pages that show it. */
export const LocalState_CollectionEdit = {
  /** "SEARCH" shows the search field with its results. */
  state: 'LIST' as 'LIST' | 'SEARCH',
  /** The sign that is looked at. */
  activeLU: null as LanguageUnit | null,
  /** The video that was chosen for it. Without one it is the first. */
  activeVariant: null as VideoId | null,
};

/** Before the learner looks for a sign to add. */
export function startAddingSigns(): void {
  Object.assign(LocalState_CollectionEdit, { state: 'SEARCH', activeLU: null, activeVariant: null });
}
