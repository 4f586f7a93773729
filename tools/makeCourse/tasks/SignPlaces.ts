import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';

/** Two signs that were seen in few places are alike by chance. */
const DOUBT = 4;

interface Share {
  /** The number of a sign. */
  sign: number;
  /** How much the place says about the sign. */
  share: number;
}

/**
 * Where signs stand in the sentences of the course. SWIM and DANCE both follow LIKE and end a question: they are of one
 * kind, and who doesn't look can take one for the other.
 */
export class SignPlaces {
  private signs: GlossToken[];
  private numbers: Map<GlossToken, number>;
  private countsByPlace = new Map<string, Map<GlossToken, number>>();
  private sharesByPlace = new Map<string, Share[]>();
  private similarities = new Map<GlossToken, Float32Array>();

  constructor(glosses: string[]) {
    for (const gloss of glosses) {
      const tokens = gloss.split(' ');
      for (const [index, token] of tokens.entries()) {
        for (const place of getPlaces(tokens, index)) this.count(getPlainSign(token), place);
      }
    }
    this.signs = [...new Set([...this.countsByPlace.values()].flatMap((counts) => [...counts.keys()]))];
    this.numbers = new Map(this.signs.map((sign, number) => [sign, number]));
    this.weigh();
  }

  /** Signs that also stand elsewhere between such neighbors, with their likeness to the one here: from 0 to 1. */
  getFitting(tokens: GlossToken[], index: number): { sign: GlossToken; similarity: number }[] {
    const [before, after] = getPlaces(tokens, index).map((place) => this.countsByPlace.get(place)!);
    const similarities = this.compare(getPlainSign(tokens[index]!));
    return [...before!.keys()]
      .filter((sign) => after!.has(sign))
      .map((sign) => ({ sign, similarity: similarities[this.numbers.get(sign)!]! }));
  }

  /** From 0 to 1. */
  getSimilarity(sign: GlossToken, other: GlossToken): number {
    return this.compare(sign)[this.numbers.get(other) ?? -1] ?? 0;
  }

  private count(sign: GlossToken, place: string): void {
    const counts = this.countsByPlace.get(place) ?? new Map<GlossToken, number>();
    this.countsByPlace.set(place, counts.set(sign, (counts.get(sign) ?? 0) + 1));
  }

  /** A place where any sign can stand tells little. */
  private weigh(): void {
    const squares = new Float64Array(this.signs.length);
    for (const [place, counts] of this.countsByPlace) {
      const rarity = Math.log(this.signs.length / counts.size);
      const shares = [...counts].map(([sign, count]) => {
        return { sign: this.numbers.get(sign)!, share: Math.sqrt(count) * rarity };
      });
      for (const { sign, share } of shares) squares[sign]! += share ** 2;
      this.sharesByPlace.set(place, shares);
    }
    for (const one of [...this.sharesByPlace.values()].flat()) {
      one.share /= Math.sqrt(squares[one.sign]!) + DOUBT;
    }
  }

  private compare(sign: GlossToken): Float32Array {
    const known = this.similarities.get(sign);
    if (known) return known;
    const number = this.numbers.get(sign);
    const similarities = new Float32Array(this.signs.length);
    for (const shares of this.sharesByPlace.values()) {
      const own = shares.find((one) => one.sign === number);
      if (own) for (const other of shares) similarities[other.sign]! += own.share * other.share;
    }
    this.similarities.set(sign, similarities);
    return similarities;
  }
}

function getPlaces(tokens: GlossToken[], index: number): string[] {
  const end = tokens[index]!.match(/[,?!]$/)?.[0];
  return [`${getNeighbor(tokens[index - 1])} _`, `_ ${end ?? getNeighbor(tokens[index + 1])}`];
}

/** Who is pointed at doesn't matter. After a pause, something new begins. */
function getNeighbor(token: GlossToken | undefined): string {
  if (!token || /[,?!]$/.test(token)) return '';
  return getPlainSign(token).replace(/-[123]$/, '');
}
