import type { LanguageUnit } from '@/state/content/LanguageUnit';

/** Removes differences that learners ignore: capitals, punctuation, spaces. */
export function simplify(text: string): string {
  return text
    .toLowerCase()
    .replace(/[.,!?…]/g, '')
    .replace(/[’‘]/g, "'")
    .replace(/\s+/g, ' ')
    .trim();
}

/** Returns the words of a text without their endings, so that "bakes", "baked" and "baking" are equal. */
export function getStems(text: string): string[] {
  const words = simplify(text).match(/[a-z0-9'-]+/g) ?? [];
  return words.map((word) =>
    word.replace(/'s$|(?<=\b\w)-(?=\w\b)/g, '').replace(/^(.{3,}?)(y|e|i?e?(?<!s)s|i?ed|e?ing|ly)$/, '$1'),
  );
}

export function isRightAnswer(text: string, lu: LanguageUnit): boolean {
  const wanted = simplify(text);
  return lu.getAllAnswersDeemedCorrect().some((answer) => simplify(answer) === wanted);
}

/** Returns whether an answer with one instead of the other would be right too. */
export function meanTheSame(a: LanguageUnit, b: LanguageUnit): boolean {
  const glossOfA = a.getCustomGloss();
  return (
    (!!glossOfA && glossOfA === b.getCustomGloss()) ||
    b.getAllAnswersDeemedCorrect().some((text) => isRightAnswer(text, a))
  );
}

export function getRepeated<Item>(items: Item[]): Item[] {
  return [...new Set(items.filter((item, index) => items.indexOf(item) !== index))];
}

export function quoteAll(items: string[]): string {
  return items.map((item) => `"${item}"`).join(', ');
}
