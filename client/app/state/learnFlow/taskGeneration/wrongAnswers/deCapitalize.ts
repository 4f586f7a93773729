/** A word as its button shows it. */
export function deCapitalize(word: string): string {
  return word.length < 2 || word === "I'm" ? word : word.toLowerCase();
}
