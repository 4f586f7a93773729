import type { CollectionRecord, GlossToken, LuId } from '@/state/content/data/contentRecords';
import type { AreAlike } from '@/state/content/getAlikeTest';
import { getPlainSign } from '@/state/content/glossRules';
import { mix } from '../seededOrder';
import type { PictureFields } from '../source/readPictures';
import { getKind, type Sign, type SignBook, type SignKind } from '../source/SignBook';
import { getPointing } from './getPointing';
import { getSpellingNearness } from './getSpellingNearness';
import { SignsOfWords } from './SignsOfWords';

/** What joins, denies or answers has few equals: beside other signs, nobody has to see it signed to choose it. */
const SIGNS_OF_THEIR_OWN = new Set<GlossToken>(['BUT', 'AND', 'WITH', 'NOT', 'YES', 'NO', 'TIME']);

/** What the tasks of a sentence are made for. */
export interface SentencePlan {
  /** What its lesson is about. */
  signs: Sign[];
  /** All signs that the learner has met by now. */
  met: Set<GlossToken>;
}

export interface LessonPlan extends SentencePlan {
  /** What the lessons before it were about, the latest first. */
  earlier: Record<SignKind, Sign[]>;
}

/** Whoever knows its letters can read a spelled word. */
function getIfKnown(gloss: GlossToken, { met }: SentencePlan): boolean {
  return (
    met.has(gloss) || (getKind(gloss) === 'spelled' && gloss.split('-').every((letter) => met.has(letter)))
  );
}

/** What all tasks are made with. */
export class Stock {
  private signsOfWords: SignsOfWords;
  private groupsByGloss = new Map<GlossToken, GlossToken[]>();
  private sentenceCounts = new Map<GlossToken, number>();

  /** `groups` are signs that can stand in one another's place in a sentence. */
  constructor(
    readonly book: SignBook,
    groups: GlossToken[][],
    private collections: Record<string, CollectionRecord>,
    readonly areAlike: AreAlike,
    readonly pictures: Map<LuId, PictureFields>,
  ) {
    for (const group of groups) {
      for (const gloss of group) {
        this.groupsByGloss.set(gloss, [...(this.groupsByGloss.get(gloss) ?? []), ...group]);
      }
    }
    this.signsOfWords = new SignsOfWords(book);
    for (const sign of book.getAll()) {
      for (const gloss of new Set(sign.gloss.split(' ').map(getPlainSign))) {
        this.sentenceCounts.set(gloss, this.countSentences(gloss) + 1);
      }
    }
  }

  /** How common the sign is. */
  countSentences(gloss: GlossToken): number {
    return this.sentenceCounts.get(gloss) ?? 1;
  }

  /** Signs that could stand in the place of this one, and that the learner has met. */
  getStandIns(gloss: GlossToken, { met }: SentencePlan): GlossToken[] {
    const members = new Set(this.groupsByGloss.get(gloss));
    const fitting = [...members].filter(
      (other) => other !== gloss && met.has(other) && !this.areAlike(other, gloss),
    );
    return mix(fitting, gloss);
  }

  /** How much two signs have in common: a line or a collection of the dictionary. */
  getNearness(sign: Sign, other: Sign): number {
    if (sign.kind === 'spelled') return getSpellingNearness(sign.gloss, other.gloss);
    const isStandIn = this.groupsByGloss.get(sign.gloss)?.includes(other.gloss);
    return (isStandIn ? 1 : 0) + this.getSharedTheme(sign, other);
  }

  /** 1 in one collection of the dictionary, a half in neighbouring ones. */
  getSharedTheme(sign: Sign, other: Sign): number {
    const own = Object.values(this.collections).filter(({ lus }) => lus.includes(sign.id));
    if (own.some(({ lus }) => lus.includes(other.id))) return 1;
    const neighbours = own.flatMap(({ related = [] }) => related);
    return neighbours.some((id) => this.collections[id]?.lus.includes(other.id)) ? 0.5 : 0;
  }

  /** For signs of the sentence, those that a wrong meaning has in their place, as far as the learner knows them. */
  getExchangedSigns(sign: Sign, wrongTexts: string[], plan: SentencePlan): Map<GlossToken, GlossToken[]> {
    const exchanged = this.signsOfWords.getExchanged(sign, wrongTexts);
    const canBeTold = (one: GlossToken, other: GlossToken) =>
      getIfKnown(other, plan) &&
      !SIGNS_OF_THEIR_OWN.has(other) &&
      getPointing(one) === getPointing(other) &&
      !this.areAlike(one, other);
    return new Map(
      [...exchanged].map(([right, wrong]) => [right, wrong.filter((other) => canBeTold(right, other))]),
    );
  }
}
