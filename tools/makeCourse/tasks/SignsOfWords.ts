import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import { getKind, type Sign, type SignBook } from '../source/SignBook';
import { frames } from './frames/frames';

/** Texts that differ in more words are built differently, and no word stands for another. */
const MOST_DIFFERENT_WORDS = 3;

/** For English words, the signs that mean them. */
export class SignsOfWords {
  private signsByWord = new Map<string, GlossToken>();

  constructor(book: SignBook) {
    for (const { signs, forms } of frames) {
      for (const form of forms) for (const [index, word] of form.entries()) this.add(word, signs[index]!);
    }
    for (const { kind, texts, gloss } of book.getAll()) {
      if (kind === 'sentence') continue;
      for (const text of texts) this.add(kind === 'spelled' ? text.replaceAll('-', '') : text, gloss);
    }
  }

  /**
   * What a sentence would have in place of its signs if it meant something else. "My uncle has two cats" could be "My aunt
   * has two cats" and "My aunt has three cats": AUNT for UNCLE, and 3 for 2.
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

  private add(word: string, sign: GlossToken): void {
    const key = word.toLowerCase();
    if (!this.signsByWord.has(key)) this.signsByWord.set(key, sign);
  }
}

const getWords = (text: string): string[] =>
  text
    .toLowerCase()
    .replace(/[.,?!:]|'s\b/g, '')
    .split(' ');
