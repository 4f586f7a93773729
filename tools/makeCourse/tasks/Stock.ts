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
  /** For each sign, what stands before and after it in sentences. */
  private neighbours = new Map<GlossToken, Set<string>>();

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

  /**
   * Returns signs that the learner has met and that could stand in a sentence instead of this one, the best first: other
   * sentences have them between the same neighbours, or the lesson or a theme joins the two.
   */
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

/** What stands before and after a sign: another sign, a pause ("") or the pause after a topic (","). */
function getNeighbours(tokens: GlossToken[], index: number): [before: string, after: string] {
  const [before = '', token = '', after = ''] = [tokens[index - 1], tokens[index], tokens[index + 1]];
  const [pause] = token.match(/[,?!]$/) ?? [];
  return [
    `${/[,?!]$/.test(before) ? '' : getPlainSign(before)} _`,
    `_ ${pause ? pause.replace(/[?!]/, '') : getPlainSign(after)}`,
  ];
}
