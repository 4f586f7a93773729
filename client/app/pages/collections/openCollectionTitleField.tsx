import type { ReactElement } from 'react';
import { TextInputDropup } from '@/components/generic/overlay/TextInputDropup';
import type { Collection } from '@/state/collections/Collection';
import { trackCollectionUpdated } from '@/state/collections/collectionEvents';
import { createCollection } from '@/state/collections/createCollection';
import { persistUserCollection } from '@/state/collections/persistUserCollection';
import { openDropup } from '@/state/core/dropup';
import { notify } from '@/state/core/notify';
import { trackObj } from '@/state/logging/trackObj';
import { trans } from '@/texts/trans';

/** Asks for the title of a new collection, or renames the given one. */
export function openCollectionTitleField(collection?: Collection): void {
  trackObj.IN('openCollectionTitleField');
  openDropup(
    collection ? (
      <TextInputDropup
        headerTextId="Enter new title"
        buttonTextId="OK [submit]"
        initialValue={collection.title}
        onSubmit={(title) => rename(collection, title)}
      />
    ) : (
      <CreateCollectionSheet />
    ),
  );
  trackObj.OUT('openCollectionTitleField');
}

export function CreateCollectionSheet(): ReactElement {
  return (
    <TextInputDropup
      headerTextId="Create collection"
      buttonTextId="Create"
      onSubmit={(title) => {
        createCollection(title || getDefaultTitle());
        notify('Page update');
      }}
    />
  );
}

function rename(collection: Collection, title: string): void {
  collection.setTitle(title || collection.title || getDefaultTitle());
  if (collection.getIfSelfMade()) {
    trackCollectionUpdated(collection, 'renamed');
    persistUserCollection(collection);
  }
  notify('Page update');
}

function getDefaultTitle(): string {
  return trans('New collection');
}
