import '@/globals';
import { copyPlain } from '@/state/basics/copyPlain';
import { isRecord } from '@/state/basics/isRecord';
import { removeFutureTimes } from '@/state/progress/records/luhParams';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { mergeCopies } from './mergeCopies';

/** Merges a pushed object into the stored one, for the server. Returns a new plain record and changes neither. */
export function mergePushedObject(stored: StoredRecord | undefined, pushed: StoredRecord): StoredRecord {
  const current: StoredRecord = copyPlain(pushed);
  if (pushed.objectType === 'LanguageUnitHistory') removeFutureTimes(current);
  return mergeCopies(current, stored && copyPlain(stored), { localIsNewer: true });
}

/** Returns the id under which a record is stored, usually derived from its fields, or null for other objects. */
export function getIdOfRecord(record: unknown): string | null {
  const { objectType, lessonId, languageUnitId, luId = languageUnitId } = isRecord(record) ? record : {};
  if (objectType === 'Stats') return 'StatsObj';
  if (objectType === 'LessonHistory' && lessonId && typeof lessonId === 'string') return `LH_${lessonId}`;
  if (objectType === 'LanguageUnitHistory' && luId && typeof luId === 'string') return `LUH_${luId}`;
  return null;
}
