import { Collection, type CollectionFields } from './Collection';
import { readSignTimes } from './mergeCollections';

const isText = (value: unknown): value is string => typeof value === 'string';

function keepTexts(list: unknown): string[] | undefined {
  return Array.isArray(list) ? list.filter(isText) : undefined;
}

/**
 * Creates a collection from a stored or received record. The caller says whether it is the learner's own, because the
 * record can't be trusted: other learners' collections must not become editable.
 */
export function readCollection(value: unknown, isOwn = false): Collection {
  const record = value as CollectionFields | null;
  const id = [record?.id, record?.slug].find((name) => name && isText(name));
  if (!record || !id) throw new Error('A collection without an id');
  return new Collection({
    ...record,
    id,
    slug: isText(record.slug) ? record.slug : id,
    title: isText(record.title) ? record.title : undefined,
    idArr: keepTexts(record.idArr),
    related: keepTexts(record.related),
    signTimes: readSignTimes(record.signTimes),
    selfMade: isOwn,
    isPublic: typeof record.isPublic === 'boolean' ? record.isPublic : undefined,
  });
}
