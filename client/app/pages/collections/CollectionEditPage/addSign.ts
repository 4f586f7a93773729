import { getInputField } from '@/components/generic/inputField/InputFieldObj';
import { goPreviousPage } from '@/navFlow/goPage';
import { trackCollectionUpdated } from '@/state/collections/collectionEvents';
import { LocalState_CollectionEdit, startAddingSigns } from '@/state/collections/LocalState_CollectionEdit';
import { persistUserCollection } from '@/state/collections/persistUserCollection';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';

/** Adds the sign to the active collection, with the chosen variant, and goes back to the collection. */
export function addSign(lu: LanguageUnit): void {
  const collection = gState.activeCollection!;
  const { activeVariant } = LocalState_CollectionEdit;
  // The chosen variant may belong to another sign
  const isOfThisSign = activeVariant && lu.getVariants()?.includes(activeVariant);
  collection.addThing(isOfThisSign ? activeVariant : lu.getId());
  trackCollectionUpdated(collection, 'sign_added');
  startAddingSigns();
  gState.searchFieldValue = '';
  gState.activeSignResults = null;
  getInputField('add-lu-search')?.setValue('');
  notify('Page update');
  persistUserCollection(collection);
  goPreviousPage();
}
