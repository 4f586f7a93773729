import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import { getKind, type Sign, type SignBook } from '../source/SignBook';
import { writeNumber } from '../writeNumber';

/** Texts with more changed words can't be compared word by word. */
const MOST_DIFFERENT_WORDS = 3;
const endings = ['', 's', 'ed', 'ing'];

/** Finds the sign for an English word: CAT for "cat" and "cats". */
export class SignsOfWords {
  private signsByWord = new Map<string, GlossToken>();

  constructor(book: SignBook) {
    const signs = book.getAll().filter(({ kind }) => kind !== 'sentence');
    for (const ending of endings) for (const sign of signs) this.add(sign, ending);
  }

  /**
   * For each sign of a sentence, returns the signs that a wrong meaning has instead. For "My uncle has two cats", the
   * wrong meanings "My aunt has two cats" and "My aunt has three cats" give AUNT for UNCLE, and 3 for 2.
   */
  getExchanged({ gloss, texts }: Sign, wrongTexts: string[]): Map<GlossToken, GlossToken[]> {
    const signs = gloss.split(' ').map(getPlainSign);
    const exchanged = new Map<GlossToken, GlossToken[]>();
    const words = getWords(texts[0]!);
    for (const wrongWords of wrongTexts.map(getWords)) {
      const different = words.flatMap((word, index) => (word === wrongWords[index] ? [] : index));
      if (wrongWords.length !== words.length || different.length > MOST_DIFFERENT_WORDS) continue;
      for (const index of different) {
        const right = this.signsByWord.get(words[index]!);
        const wrong = this.signsByWord.get(wrongWords[index]!);
        if (!right || !wrong || !signs.includes(right) || signs.includes(wrong)) continue;
        if (getKind(right) !== getKind(wrong)) continue;
        exchanged.set(right, [...new Set([...(exchanged.get(right) ?? []), wrong])]);
      }
    }
    return exchanged;
  }

  /** If several signs share a word, the first one gets it. */
  private add({ texts, gloss }: Sign, ending: string): void {
    for (const text of [...texts, writeNumber(Number(gloss)) ?? []].flat()) {
      const word = getWords(text).join(' ');
      // "Baking" has no "e"
      const form = (/^[ei]/.test(ending) ? word.replace(/e$/, '') : word) + ending;
      if (!this.signsByWord.has(form)) this.signsByWord.set(form, gloss);
    }
  }
}

/** Returns the words of a text, with "mia" for "M-I-A". */
const getWords = (text: string): string[] =>
  text
    .toLowerCase()
    .replace(/[.,?!:-]|'s\b/g, '')
    .split(' ');
