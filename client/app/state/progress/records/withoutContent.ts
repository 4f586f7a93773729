import { getIdOfRecord } from '@/state/progress/merging/learnerRecords';
import { mergeCopies } from '@/state/progress/merging/mergeCopies';
import type { StoredRecord } from './storedRecord';

/** The history of a sign or lesson that the current course lacks. */
export class ObjectWithoutContent {
  objectType: 'LanguageUnitHistory' | 'LessonHistory';

  constructor(record: StoredRecord) {
    this.objectType = record.objectType;
    Object.assign(this, record);
  }

  getId(): string {
    return getIdOfRecord(this)!;
  }
}

/** By id. Stored and sent like other progress, because a later course may have the content again. */
export const withoutContent = new Map<string, ObjectWithoutContent>();

export function keepWithoutContent(record: StoredRecord): ObjectWithoutContent {
  const object = new ObjectWithoutContent(record);
  const kept = mergeCopies(withoutContent.get(object.getId()), object, { localIsNewer: true });
  withoutContent.set(object.getId(), kept);
  return kept;
}
