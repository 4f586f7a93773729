import { ensureDateClass, toValidDate } from '@/state/time/time';
import type { StoredRecord } from './storedRecord';

/** One completion of a lesson. */
export class LessonCompletion {
  when: Date;
  /** Undefined when the lesson has no score. */
  score0to1?: number;
  /** The original lesson, if it was split since then. */
  oldLessonId: string | null;
  /** Set by `Stats.getLessonCompletionArr`. */
  lessonId?: string;

  constructor({ when, score0to1, oldLessonId }: StoredRecord) {
    if (!when) throw new Error('bd5a2b57ec');
    // The score of a lesson without answers is NaN, stored as null
    const hasScore = score0to1 !== undefined && score0to1 !== null && !Number.isNaN(score0to1);
    if (hasScore && typeof score0to1 !== 'number') throw new Error('886e2bb119');
    this.when = toValidDate(when);
    if (hasScore) this.score0to1 = score0to1;
    this.oldLessonId = oldLessonId ?? null;
  }

  getWhen(): Date {
    return this.when;
  }

  getScore0to1(): number | undefined {
    return this.score0to1;
  }
}

/** The learner's own rating of a flash card: 1 badly, 2 partially, 3 well remembered. */
export type SelfRating = 1 | 2 | 3;

export class FlashCardResponse {
  when: Date;
  selfRating: SelfRating;
  signWasShownFirst?: true;
  textWasShownFirst?: true;
  objectType: 'FlashCardResponse';

  constructor(stored: StoredRecord) {
    const rating = stored.selfRating || stored.userRatingOfOwnComprehension;
    if (typeof rating !== 'number') throw new Error('1e3a181235');
    if (rating < 1) throw new Error('472fd527f8');
    if (rating > 3) throw new Error('303546a992');
    this.when = ensureDateClass(stored.when);
    this.selfRating = rating as SelfRating;
    if (stored.signWasShownFirst) this.signWasShownFirst = true;
    if (stored.textWasShownFirst) this.textWasShownFirst = true;
    this.objectType = 'FlashCardResponse';
  }

  getWhen(): Date {
    return this.when;
  }

  getSelfRating(): SelfRating {
    return this.selfRating;
  }

  getUsersRatingOfOwnComprehension(): SelfRating {
    return this.selfRating;
  }

  whetherUserClaimedToRememberWell(): boolean {
    return this.selfRating === 3;
  }

  whetherUserClaimedToRememberPartially(): boolean {
    return this.selfRating === 2;
  }

  whetherUserClaimedToRememberBadly(): boolean {
    return this.selfRating === 1;
  }

  isTaskResponse(): false {
    return false;
  }
}

/** Records that the learner has seen the instruction for a sign. */
export class InstructionCompletion {
  when: Date;
  languageUnitId: string;
  objectType: 'InstructionCompletion';

  constructor({ when, languageUnitId }: StoredRecord) {
    if (!when) throw new Error('f057535177');
    if (!languageUnitId) throw new Error('1731193a4a');
    this.when = toValidDate(when);
    this.languageUnitId = languageUnitId;
    this.objectType = 'InstructionCompletion';
  }

  getWhen(): Date {
    return this.when;
  }

  getLanguageUnitId(): string {
    return this.languageUnitId;
  }

  isTaskResponse(): false {
    return false;
  }

  isInstructionCompletion(): true {
    return true;
  }
}

export class LessonInfoScreenCompletion {
  when: Date;
  lessonInfoScreenId: string;
  objectType: 'LessonInfoScreenCompletion';

  constructor({ when, lessonInfoScreenId }: StoredRecord) {
    if (!when) throw new Error('7874441e08');
    if (!lessonInfoScreenId) throw new Error('7c0b2ebcfb');
    this.when = toValidDate(when);
    this.lessonInfoScreenId = lessonInfoScreenId;
    this.objectType = 'LessonInfoScreenCompletion';
  }

  getWhen(): Date {
    return this.when;
  }

  getLessonInfoScreenId(): string {
    return this.lessonInfoScreenId;
  }
}
