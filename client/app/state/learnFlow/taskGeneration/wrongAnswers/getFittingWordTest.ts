/** Words that no sign tells apart. Who takes one for another has still understood the sentence. */
const groups = [
  ['a', 'an', 'the', 'some', 'this', 'that', 'these', 'those', 'it'],
  ['he', 'she', 'they', 'him', 'her', 'them'],
  ['his', 'her', 'their'],
  ['am', 'is', 'are', 'was', 'were', 'be'],
  ['do', 'does', 'did', 'will'],
  // "Is that enough time?" is signed like "Do you have enough time?"
  ['have', 'has', 'had', 'there', 'that'],
  ['to', 'at', 'in', 'on', 'of', 'for'],
];

/** They can be added to a sentence, too. */
const unsignedWords = ['a', 'an', 'the', 'some', 'did', 'will'];

/** What a shortened word stands for: "I'm" is as good as "I" and "am". */
const fullForms = { "'m": 'am', "'re": 'are', "'s": 'is', "n't": 'not', "'ll": 'will', "'ve": 'have' };

export const expandContraction = (word: string): string | undefined =>
  Object.entries(fullForms).find(([shortForm]) => word.endsWith(shortForm))?.[1];

/** "Work", "works" and "working", "room" and "rooms": no sign tells them apart either. */
const getStem = (word: string): string => word.replace(/^(.{3,}?)(e|e?s|ed|ing)$/, '$1');

/** Tells of a word in small letters whether it would make another right sentence of these ones. */
export function getFittingWordTest(words: string[]): (word: string) => boolean {
  const fullWords = words.flatMap((word) => expandContraction(word) ?? []);
  const said = new Set([...words, ...fullWords]);
  const related = groups.filter((group) => group.some((word) => said.has(word)));
  const fitting = new Set([...unsignedWords, ...fullWords, ...related.flat()]);
  const stems = new Set(words.map(getStem));
  return (word) => fitting.has(word) || stems.has(getStem(word));
}
