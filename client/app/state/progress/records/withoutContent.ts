import { getIdOfRecord } from '@/state/progress/merging/learnerRecords';
import { mergeCopies } from '@/state/progress/merging/mergeCopies';
import type { StoredRecord } from './storedRecord';

/** What was learned of a sign or a lesson that today's content lacks. */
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

/**
 * By their ids. They are stored and sent like everything else: tomorrow's content may have them again, for example when
 * the app had to start without the server's.
 */
export const withoutContent = new Map<string, ObjectWithoutContent>();

export function keepWithoutContent(record: StoredRecord): ObjectWithoutContent {
  const object = new ObjectWithoutContent(record);
  const kept = mergeCopies(withoutContent.get(object.getId()), object, { localIsNewer: true });
  withoutContent.set(object.getId(), kept);
  return kept;
}
