import type { GlossToken, LuId } from '@/state/content/data/contentRecords';
import type { AreAlike } from '@/state/content/getAlikeTest';
import { mix } from '../seededOrder';
import type { PictureFields } from '../source/readPictures';
import type { Complain, Sign, SignBook, SignKind } from '../source/SignBook';

/** What a lesson's tasks are made for. */
export interface LessonPlan {
  /** What they are about. */
  signs: Sign[];
  /** What the lessons before it were about, the latest first. */
  earlier: Record<SignKind, Sign[]>;
  /** All signs that the learner has met by now. */
  met: Set<GlossToken>;
}

/** What all tasks are made with. */
export class Stock {
  private groupsByGloss = new Map<GlossToken, GlossToken[]>();
  private sentencesByWords = new Map<string, Sign[]>();

  /** `groups` are signs that can stand in one another's place in a sentence. */
  constructor(
    readonly book: SignBook,
    groups: GlossToken[][],
    readonly areAlike: AreAlike,
    readonly pictures: Map<LuId, PictureFields>,
    readonly complain: Complain,
  ) {
    for (const group of groups) {
      for (const gloss of group) {
        this.groupsByGloss.set(gloss, [...(this.groupsByGloss.get(gloss) ?? []), ...group]);
      }
    }
    for (const sign of book.getAll()) {
      const words = getWordsInBothLanguages(sign);
      this.sentencesByWords.set(words, [...(this.sentencesByWords.get(words) ?? []), sign]);
    }
  }

  /** Of "The cat sees the bird", the sentence "The bird sees the cat": both languages tell it by the order alone. */
  getExchanged(sign: Sign, { met }: LessonPlan): Sign[] {
    const others = this.sentencesByWords.get(getWordsInBothLanguages(sign)) ?? [];
    return others.filter((other) => other !== sign && met.has(other.gloss));
  }

  /** Signs that could stand in the place of this one, and that the learner has met. */
  getStandIns(gloss: GlossToken, { met }: LessonPlan): GlossToken[] {
    const members = new Set(this.groupsByGloss.get(gloss));
    const fitting = [...members].filter(
      (other) => other !== gloss && met.has(other) && !this.areAlike(other, gloss),
    );
    return mix(fitting, gloss);
  }
}

function getWordsInBothLanguages({ gloss, texts }: Sign): string {
  return [gloss, texts[0]!]
    .map((text) =>
      text
        .toLowerCase()
        .split(/[?!.,]* |[?!.,]+$/)
        .sort()
        .join(' '),
    )
    .join('|');
}
