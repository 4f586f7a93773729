import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import { hashText, mix } from '../seededOrder';
import type { Sign } from '../source/SignBook';
import type { Frame } from './frames/contexts';
import { frames } from './frames/frames';
import { getPointing } from './getPointing';
import { getIfKnown, type LessonPlan, type Stock } from './Stock';

/** Where a word stands in a text. */
interface Place {
  start: number;
  end: number;
}

interface Gap extends Place {
  sign: GlossToken;
  /** What could stand there instead. */
  wordsBySign: Map<GlossToken, string>;
}

/**
 * Wrong translations that differ from the right one in a word or two: "My sister is Deaf" for "My brother is Deaf". Who
 * knows the signs only from afar has to look at the sentence.
 */
export class EnglishSwaps {
  private framesBySign = new Map<GlossToken, Frame[]>();

  constructor(private stock: Stock) {
    for (const frame of frames) {
      for (const sign of frame.signs) {
        this.framesBySign.set(sign, [...(this.framesBySign.get(sign) ?? []), frame]);
      }
    }
  }

  /** Two of them where that is possible. Whoever compares the three texts doesn't find out which is the right one. */
  get({ id, gloss, texts }: Sign, plan: LessonPlan): string[] {
    const text = texts[0]!;
    const [one, ...others] = this.findGaps(gloss, text, plan, id);
    if (!one) return [];
    const write = (...swaps: [Gap, string][]) => writeSwaps(text, swaps);
    const [word, secondWord] = mix([...one.wordsBySign.values()], id) as [string, string?];
    const pairs = secondWord ? [[write([one, word]), write([one, secondWord])]] : [];
    const other = others.find(({ start, end }) => end <= one.start || start >= one.end);
    const otherWord = other && [...other.wordsBySign.values()].find((candidate) => candidate !== word);
    if (otherWord) {
      const [first, second] = [write([one, word]), write([other, otherWord])];
      const both = write([one, word], [other, otherWord]);
      pairs.push([first, second], [first, both], [second, both]);
    }
    return pairs[hashText(id) % pairs.length] ?? [write([one, word])];
  }

  /** What could stand in a gap, one word after another from each. */
  getWords({ id, gloss, texts }: Sign, plan: LessonPlan): string[] {
    const lists = this.findGaps(gloss, texts[0]!, plan, id).map((gap) =>
      mix([...gap.wordsBySign.values()], id),
    );
    return [0, 1, 2].flatMap((index) => lists.flatMap((words) => words[index] ?? []));
  }

  /** First those where a sign stands that the lesson is about, and last those that tell who or whose. */
  private findGaps(gloss: string, text: string, plan: LessonPlan, seed: string): Gap[] {
    const signs = [...new Set(gloss.split(' ').map(getPlainSign))];
    const gaps = new Map<string, Gap>();
    for (const sign of mix(signs, seed)) {
      const canStandIn = (other: GlossToken) =>
        !signs.includes(other) && getIfKnown(other, plan) && !this.stock.areAlike(other, sign);
      for (const { place, frame, form } of this.findForms(sign, text)) {
        const key = `${place.start}-${place.end}`;
        const words = frame.signs.flatMap((other, index) => {
          const word = form[index]!;
          const isOffered = canStandIn(other) && !frame.onlyReplaced.includes(other) && !hasWord(text, word);
          return isOffered ? ([[other, word]] as const) : [];
        });
        // Another form of the same sign would be the same answer
        const wordsBySign = new Map([...words, ...(gaps.get(key)?.wordsBySign ?? [])]);
        if (wordsBySign.size > 0) gaps.set(key, { ...place, sign, wordsBySign });
      }
    }
    const getRank = ({ sign }: Gap) => {
      if (plan.signs.some(({ gloss: taught }) => taught === sign)) return 0;
      return getPointing(sign) ? 2 : 1;
    };
    return [...gaps.values()].sort((one, other) => getRank(one) - getRank(other));
  }

  /** Where the sign's word stands in the text, in one of its forms. */
  private findForms(sign: GlossToken, text: string): { place: Place; frame: Frame; form: string[] }[] {
    return (this.framesBySign.get(sign) ?? []).flatMap((frame) =>
      frame.forms.flatMap((form) => {
        const place = findWord(text, form[frame.signs.indexOf(sign)]!, frame);
        return place ? { place, frame, form } : [];
      }),
    );
  }
}

/** "brother" stands in "my brother's cat", too. */
const toPattern = (word: string): RegExp => new RegExp(`(?<![\\w'-])${word}(?=$|[^\\w'-]|'s )`, 'gi');

const hasWord = (text: string, word: string): boolean => text.search(toPattern(word)) >= 0;

/** Where the word stands, if it stands there once and its neighbors let another one in. */
function findWord(text: string, word: string, { before, after }: Frame): Place | undefined {
  const [match, ...others] = text.matchAll(toPattern(word));
  if (!match || others.length > 0) return undefined;
  const [start, end] = [match.index, match.index + word.length];
  const fits = (!before || before.test(text.slice(0, start))) && (!after || after.test(text.slice(end)));
  return fits ? { start, end } : undefined;
}

function writeSwaps(text: string, swaps: [Gap, string][]): string {
  let written = text;
  // From the end, so that the places before it stay where they are
  for (const [{ start, end }, word] of swaps.toSorted(([a], [b]) => b.start - a.start)) {
    written = writeAfter(written.slice(0, start), word) + written.slice(end);
  }
  return written;
}

/** "a brother", "an uncle"; a capital letter where a sentence begins. */
function writeAfter(before: string, word: string): string {
  if (/^$|[.?!] $/.test(before)) return before + word[0]!.toUpperCase() + word.slice(1);
  const article = before.match(/\b(an?) $/i)?.[1];
  if (!article) return before + word;
  const right = article[0] + (/^[aeiou]/i.test(word) ? 'n' : '');
  return `${before.slice(0, -article.length - 1)}${right} ${word}`;
}
