import { ensureDateClass } from '@/state/time/time';
import type { StoredRecord } from './storedRecord';

/** A finished practice session. */
export class RepSessionCompletion {
  /** "flashcards", "quiz" or another kind of practice. */
  type?: string;
  subType?: string;
  collectionId?: string;
  score0to1?: number;
  whenStarted: Date;
  whenCompleted: Date;

  constructor(stored: StoredRecord) {
    if (!stored.whenStarted) throw new Error('a4bdc250ba');
    if (!stored.whenCompleted) throw new Error('22bd63418c');
    if (stored.score0to1 && typeof stored.score0to1 !== 'number') throw new Error('828bd9fd9d');
    this.type = stored.type || getTypeFromFlags(stored);
    if (stored.subType) this.subType = stored.subType;
    if (stored.collectionId) this.collectionId = stored.collectionId;
    this.score0to1 = stored.score0to1;
    this.whenStarted = ensureDateClass(stored.whenStarted);
    this.whenCompleted = ensureDateClass(stored.whenCompleted);
  }

  getWhenStarted(): Date {
    return this.whenStarted;
  }

  getWhenCompleted(): Date {
    return this.whenCompleted;
  }

  getScore0to1(): number | undefined {
    return this.score0to1;
  }
}

function getTypeFromFlags({ isFlashcardRepetition, isTaskRepetition }: StoredRecord): string | undefined {
  if (isFlashcardRepetition) return 'flashcards';
  return isTaskRepetition ? 'quiz' : undefined;
}
