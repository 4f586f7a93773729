/** Words that have a capital letter within a sentence, too: "I", "Deaf", names. */
export function findWordsWithCapital(sentences: string[]): Set<string> {
  const found = sentences.flatMap((sentence) => [...sentence.matchAll(/(?<=[a-z,] )[A-Z][\w'-]*/g)].flat());
  return new Set(found);
}

/** A word as its button shows it, wherever in the sentence it stood. */
export function deCapitalize(word: string, wordsWithCapital: Set<string>): string {
  return wordsWithCapital.has(word) || wordsWithCapital.has(word.replace(/'.*/, ''))
    ? word
    : word.toLowerCase();
}
