/** Words that have a capital letter wherever they stand: "I", "Deaf", names. Some names only ever begin a sentence. */
export function findWordsWithCapital(sentences: string[]): Set<string> {
  const words = sentences.flatMap((sentence) => sentence.match(/[\w'-]+/g) ?? []);
  const smallWords = new Set(words.filter((word) => word === word.toLowerCase()));
  const amongOthers = sentences.flatMap((sentence) => sentence.match(/(?<=[a-z,] )[A-Z][\w'-]*/g) ?? []);
  const seen = new Set<string>();
  // A set doesn't grow by what it has
  const again = words.filter((word) => seen.size === seen.add(word).size);
  return new Set([...amongOthers, ...again.filter((word) => !smallWords.has(word.toLowerCase()))]);
}

/** A word as its button shows it, wherever in the sentence it stood. */
export function deCapitalize(word: string, wordsWithCapital: Set<string>): string {
  return wordsWithCapital.has(word) || wordsWithCapital.has(word.replace(/'.*/, ''))
    ? word
    : word.toLowerCase();
}
