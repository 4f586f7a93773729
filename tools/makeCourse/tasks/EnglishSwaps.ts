import { getPlainSign } from '@/state/content/glossRules';
import { mix } from '../seededOrder';
import type { Sign } from '../source/SignBook';
import type { LessonPlan, Stock } from './Stock';

const toSet = (words: string): Set<string> => new Set(words.split(' '));

/** Their English words don't take one another's place, though the signs do. */
const boundSigns = toSet(
  'IX-1 IX-2 IX-3 WE WE-TWO WHAT WHO WHERE WHEN WHICH HOW HOW-MANY WHY NOT FINISH YES NO MAYBE I-SEE SORRY PLEASE THANK-YOU HELLO TODAY TOMORROW YESTERDAY WEEKEND NOW LATER SOON BEFORE RECENTLY FUTURE FIRST NEXT LAST AGAIN STILL WITH ALONE TOGETHER NONE EACH ANY THAT OTHER WHILE SINCE UNTIL BUT AND LONG-AGO FROM-THEN-ON MIDDLE',
);
/** Which word can stand beside them is a matter of grammar. */
const grammarWords = toSet(
  'i you me a an the to of in on at by for from with is are was were be am do does did has have had it yet than as out up home too very so my your her our his their',
);

const plurals = toSet(
  'children people parents eyes hands shoes socks pants clothes glasses grapes captions scissors stairs fireworks fries',
);
const isPlural = (word: string): boolean => plurals.has(getWords(word).at(-1)!);

/**
 * Wrong translations that differ from the right one in a single word: "My sister is Deaf" for "My brother is Deaf". Who
 * knows the sign only from afar has to look at the sentence.
 */
export class EnglishSwaps {
  /** How words are written within a sentence: "Monday", but "morning". */
  private spellings = new Map<string, string>();
  /** "in summer", "the cat" */
  private pairs = new Set<string>();

  constructor(private stock: Stock) {
    for (const { texts, kind } of stock.book.getAll()) {
      if (kind !== 'sentence') continue;
      for (const [word] of texts[0]!.matchAll(/(?<=[a-z,] )[A-Za-z'-]+/g)) {
        if (!this.spellings.has(word.toLowerCase())) this.spellings.set(word.toLowerCase(), word);
      }
      const words = getWords(texts[0]!);
      for (const [index, word] of words.entries()) this.pairs.add(`${words[index - 1]} ${word}`);
    }
  }

  /** All of them in the place of the same word, so that none stands out. */
  get(sentence: Sign, plan: LessonPlan): string[] {
    const parts = mix([...this.stock.book.getParts(sentence).values()], sentence.id);
    const lists = parts.map((part) => this.swap(sentence.texts[0]!, part, plan));
    return lists.find((texts) => texts.length >= 2) ?? lists.find((texts) => texts.length > 0) ?? [];
  }

  private swap(text: string, part: Sign, plan: LessonPlan): string[] {
    if (part.kind !== 'word' || boundSigns.has(part.gloss)) return [];
    // A second meaning, as in "Good / Well", is often another kind of word than those that stand in for the first
    const words = part.texts.filter((word, index) => index === 0 || grammarWords.has(word.toLowerCase()));
    const right = words.find((word) => findWord(text, word));
    if (!right) return [];
    const [start, end] = findWord(text, right)!;
    return this.stock.getStandIns(getPlainSign(part.gloss), plan).flatMap((gloss) => {
      const other = this.stock.book.getByGloss(gloss);
      const word = other && !boundSigns.has(gloss) && this.spell(other.texts[0]!);
      if (!word || isPlural(word) !== isPlural(right) || findWord(text, word)) return [];
      const swapped = writeAfter(text.slice(0, start), word) + text.slice(end);
      return this.getIfGrammatical(swapped) ? swapped : [];
    });
  }

  /** As far as other sentences of the course tell. */
  private getIfGrammatical(text: string): boolean {
    const words = getWords(text);
    return words.every((word, index) => {
      const before = words[index - 1];
      const isBound = before !== undefined && (grammarWords.has(before) || grammarWords.has(word));
      return !isBound || this.pairs.has(`${before} ${word}`);
    });
  }

  /** Nothing for a word that no sentence of the course uses: nobody knows how it is written in one. */
  private spell(text: string): string | undefined {
    const words = text.split(' ').map((word) => this.spellings.get(word.toLowerCase()));
    return words.includes(undefined) ? undefined : words.join(' ');
  }
}

/** Where the word stands, if it stands there once. */
function findWord(text: string, word: string): [start: number, end: number] | undefined {
  const escaped = word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const places = [...text.matchAll(new RegExp(`(?<![\\w'])${escaped}(?![\\w'])`, 'gi'))];
  return places.length === 1 ? [places[0]!.index, places[0]!.index + word.length] : undefined;
}

function getWords(text: string): string[] {
  return text.toLowerCase().match(/[a-z0-9'-]+/g) ?? [];
}

/** "a brother", "an uncle"; a capital letter where a sentence begins. */
function writeAfter(before: string, word: string): string {
  if (/^$|[.?!] $/.test(before)) return before + word[0]!.toUpperCase() + word.slice(1);
  const article = before.match(/\b(an?) $/i)?.[1];
  if (!article) return before + word;
  const right = article[0] + (/^[aeiou]/i.test(word) ? 'n' : '');
  return `${before.slice(0, -article.length - 1)}${right} ${word}`;
}
