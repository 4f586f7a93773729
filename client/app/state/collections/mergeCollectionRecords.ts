import { gState } from '@/state/core/gState';
import type { Collection } from './Collection';
import { readCollection } from './readCollection';

/** Merges records into the state. Updates existing objects in place, because pages hold references to them. */
export function mergeCollectionRecords(
  from: 'device' | 'server',
  records: unknown[],
  areOwn: boolean,
): Collection[] {
  const collections = areOwn ? gState.myCollections : gState.subscribedCollections;
  return records.flatMap((record) => {
    try {
      const copy = readCollection(record, areOwn);
      const known = collections.get(copy.getId());
      if (!known) collections.set(copy.getId(), copy);
      else if (areOwn) known.mergeChangesOf(copy, from === 'server');
      else if (from === 'server') Object.assign(known, copy);
      return copy;
    } catch (error) {
      report('mergeCollectionRecords', error);
      return [];
    }
  });
}
