import type { CollectionRecord, GlossToken, LuId } from '@/state/content/data/contentRecords';
import type { AreAlike } from '@/state/content/getAlikeTest';
import { getPlainSign } from '@/state/content/glossRules';
import { mix } from '../seededOrder';
import type { PictureFields } from '../source/readPictures';
import { getKind, type Sign, type SignBook, type SignKind } from '../source/SignBook';
import { getPointing } from './getPointing';
import { getSpellingNearness } from './getSpellingNearness';
import { SignsOfWords } from './SignsOfWords';

/** Signs that are never wrong answers, because learners would rule them out without the clip. */
const SIGNS_OF_THEIR_OWN = new Set<GlossToken>(['BUT', 'AND', 'WITH', 'NOT', 'YES', 'NO', 'TIME']);

/** Data for the tasks of a sentence. */
export interface SentencePlan {
  /** The signs of its lesson. */
  signs: Sign[];
  /** All signs that the learner knows by now. */
  met: Set<GlossToken>;
}

export interface LessonPlan extends SentencePlan {
  /** The signs of earlier lessons, the latest first. */
  earlier: Record<SignKind, Sign[]>;
}

/** Returns whether the learner knows the sign, or all letters of a fingerspelled word. */
function getIfKnown(gloss: GlossToken, { met }: SentencePlan): boolean {
  return (
    met.has(gloss) || (getKind(gloss) === 'spelled' && gloss.split('-').every((letter) => met.has(letter)))
  );
}

/** Data and queries for creating tasks. */
export class Stock {
  private signsOfWords: SignsOfWords;
  private groupsByGloss = new Map<GlossToken, GlossToken[]>();
  private sentenceCounts = new Map<GlossToken, number>();
  /** For each sign, its neighbors in all sentences. */
  private neighbours = new Map<GlossToken, Set<string>>();

  /** `groups` are signs that can replace one another in a sentence. */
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
      const tokens = sign.gloss.split(' ');
      for (const gloss of new Set(tokens.map(getPlainSign))) {
        this.sentenceCounts.set(gloss, this.countSentences(gloss) + 1);
      }
      for (const [index, token] of tokens.entries()) {
        const gloss = getPlainSign(token);
        const neighbours = this.neighbours.get(gloss) ?? new Set();
        for (const neighbour of getNeighbours(tokens, index)) neighbours.add(neighbour);
        this.neighbours.set(gloss, neighbours);
      }
    }
  }

  /** Returns in how many sentences the sign occurs. */
  countSentences(gloss: GlossToken): number {
    return this.sentenceCounts.get(gloss) ?? 1;
  }

  /** Returns known signs that can replace this one. */
  getStandIns(gloss: GlossToken, { met }: SentencePlan): GlossToken[] {
    const members = new Set(this.groupsByGloss.get(gloss));
    const fitting = [...members].filter(
      (other) => other !== gloss && met.has(other) && !this.areAlike(other, gloss),
    );
    return mix(fitting, gloss);
  }

  /** Returns known signs that could replace this one in a sentence, by context, lesson and theme. The best first. */
  getSignsBetween(tokens: GlossToken[], index: number, { signs, met }: SentencePlan): GlossToken[] {
    const right = getPlainSign(tokens[index]!);
    const sign = this.book.getByGloss(right);
    const neighbours = getNeighbours(tokens, index);
    const ranked = [...met].flatMap((gloss) => {
      const known = neighbours.filter((neighbour) => this.neighbours.get(gloss)?.has(neighbour)).length;
      if (!known || getKind(gloss) !== getKind(right) || getPointing(gloss)) return [];
      if (SIGNS_OF_THEIR_OWN.has(gloss) || this.areAlike(gloss, right)) return [];
      const other = this.book.getByGloss(gloss)!;
      const rank = known + (signs.includes(other) ? 1 : 0) + (sign ? this.getSharedTheme(sign, other) : 0);
      return rank >= 2 ? { gloss, rank } : [];
    });
    return mix(ranked, tokens.join(' '))
      .sort((one, other) => other.rank - one.rank)
      .map(({ gloss }) => gloss);
  }

  /** Returns how much two signs have in common: a line or a collection of the dictionary, or similar letters. */
  getNearness(sign: Sign, other: Sign): number {
    if (sign.kind === 'spelled') return getSpellingNearness(sign.gloss, other.gloss);
    const isStandIn = this.groupsByGloss.get(sign.gloss)?.includes(other.gloss);
    return (isStandIn ? 1 : 0) + this.getSharedTheme(sign, other);
  }

  /** Returns 1 for signs in the same collection, 0.5 in related ones, otherwise 0. */
  getSharedTheme(sign: Sign, other: Sign): number {
    const own = Object.values(this.collections).filter(({ lus }) => lus.includes(sign.id));
    if (own.some(({ lus }) => lus.includes(other.id))) return 1;
    const neighbours = own.flatMap(({ related = [] }) => related);
    return neighbours.some((id) => this.collections[id]?.lus.includes(other.id)) ? 0.5 : 0;
  }

  /** For each sign of the sentence, returns the known signs that a wrong meaning has instead. */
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

/** Returns what is before and after a sign: another sign, a pause ("") or the pause after a topic (","). */
function getNeighbours(tokens: GlossToken[], index: number): [before: string, after: string] {
  const [before = '', token = '', after = ''] = [tokens[index - 1], tokens[index], tokens[index + 1]];
  const [pause] = token.match(/[,?!]$/) ?? [];
  return [
    `${/[,?!]$/.test(before) ? '' : getPlainSign(before)} _`,
    `_ ${pause ? pause.replace(/[?!]/, '') : getPlainSign(after)}`,
  ];
}
