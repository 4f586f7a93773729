import '@/globals';
import { mergeCopies } from './mergeCopies';
import { isRecord, type StoredRecord } from './storedRecord';

/**
 * What the server keeps of one learner: their objects by id, as plain records, and how many histories their devices have
 * sent so far.
 */
export interface LearnerRecords {
  objects: Map<string, StoredRecord>;
  historiesVersion: number;
}

export function createLearnerRecords(): LearnerRecords {
  return { objects: new Map(), historiesVersion: 0 };
}

/** Stores the objects that a device pushes. Several devices push whole objects, so everything of all is kept. */
export function storePushedObjects(learner: LearnerRecords, objectsToStore: unknown): void {
  if (!Array.isArray(objectsToStore)) throw new Error('objectsToStore is no list');
  const pushed = objectsToStore.map((record) => [getId(record), record] as const);
  for (const [id, record] of pushed) {
    learner.objects.set(id, mergePushedObject(learner.objects.get(id), record));
    if (id !== STATS_ID) learner.historiesVersion++;
  }
}

/** Gives a new record and changes neither. */
export function mergePushedObject(stored: StoredRecord | undefined, pushed: StoredRecord): StoredRecord {
  return mergeCopies(copy(pushed), stored && copy(stored), { localIsNewer: true });
}

function copy(record: StoredRecord): StoredRecord {
  return JSON.parse(JSON.stringify(record));
}

const STATS_ID = 'StatsObj';

function getId(record: unknown): string {
  const { objectType, lessonId, luId } = isRecord(record) ? record : {};
  if (objectType === 'Stats') return STATS_ID;
  if (objectType === 'LessonHistory' && typeof lessonId === 'string' && lessonId) return `LH_${lessonId}`;
  if (objectType === 'LanguageUnitHistory' && typeof luId === 'string' && luId) return `LUH_${luId}`;
  throw new Error('No progress object');
}

/** The field `statsObject` of the replies that carry it. Its version tells devices when to fetch the histories again. */
export function getStatsRecord({ objects, historiesVersion }: LearnerRecords): StoredRecord | null {
  const stats = objects.get(STATS_ID);
  return stats ? { ...stats, historiesVersion } : null;
}

/** The reply to "getUserObjects". */
export function getAllRecords(learner: LearnerRecords): StoredRecord {
  const ofType = (type: string) =>
    [...learner.objects.values()].filter(({ objectType }) => objectType === type);
  return {
    languageUnitHistoryObjects: ofType('LanguageUnitHistory'),
    lessonHistoryObjects: ofType('LessonHistory'),
    statsObject: getStatsRecord(learner),
  };
}
