/**
 * Words that have a capital letter wherever they stand: "I", "Deaf", names. Some names only ever begin a sentence; those are
 * among the spelled words, like "M-I-A".
 */
export function findWordsWithCapital(sentences: string[], spelledWords: string[]): Set<string> {
  const amongOthers = sentences.flatMap((sentence) =>
    sentence
      .split(' ')
      .flatMap((word, index, words) =>
        /[a-z,]$/.test(words[index - 1] ?? '') ? (word.match(/^[A-Z][\w'-]*/) ?? []) : [],
      ),
  );
  const smallWords = new Set(sentences.flatMap((sentence) => sentence.match(/\b[a-z]+/g) ?? []));
  const names = spelledWords
    .map((word) => word.replaceAll('-', '').toLowerCase())
    .filter((word) => !smallWords.has(word))
    .map((word) => word[0]!.toUpperCase() + word.slice(1));
  return new Set([...amongOthers, ...names]);
}

/** A word as its button shows it, wherever in the sentence it stood. */
export function deCapitalize(word: string, wordsWithCapital: Set<string>): string {
  return wordsWithCapital.has(word) || wordsWithCapital.has(word.replace(/'.*/, '').replace(/days$/, 'day'))
    ? word
    : word.toLowerCase();
}
