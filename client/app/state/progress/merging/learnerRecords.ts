import '@/globals';
import { copyPlain } from '@/state/basics/copyPlain';
import { isRecord } from '@/state/basics/isRecord';
import { leaveFuture } from '@/state/progress/records/luhParams';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { mergeCopies } from './mergeCopies';

/**
 * What the server keeps when a device pushes one of a learner's objects: everything of the stored and of the pushed
 * record. Gives a new plain record and changes neither.
 */
export function mergePushedObject(stored: StoredRecord | undefined, pushed: StoredRecord): StoredRecord {
  const current: StoredRecord = copyPlain(pushed);
  if (pushed.objectType === 'LanguageUnitHistory') leaveFuture(current);
  return mergeCopies(current, stored && copyPlain(stored), { localIsNewer: true });
}

/** The id under which a record is stored: as a rule it is no field of its own. Nothing for what is no progress object. */
export function getIdOfRecord(record: unknown): string | null {
  const { objectType, lessonId, languageUnitId, luId = languageUnitId } = isRecord(record) ? record : {};
  if (objectType === 'Stats') return 'StatsObj';
  if (objectType === 'LessonHistory' && lessonId && typeof lessonId === 'string') return `LH_${lessonId}`;
  if (objectType === 'LanguageUnitHistory' && luId && typeof luId === 'string') return `LUH_${luId}`;
  return null;
}
