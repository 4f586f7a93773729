/** Signs for people: their English words, and the ending by which another sign can show them, as in HELP-me. */
const persons: Record<string, [words: string, ending: RegExp]> = {
  'IX-1': ['i me', /-me$/],
  'IX-2': ['you', /-you$/],
  'IX-3': ['he she him her it they them', /-(him|her|them|left|right)$/],
  WE: ['we us', /-us$/],
  'POSS-1': ['my mine', /-me$/],
  'POSS-2': ['your yours', /-you$/],
  'POSS-3': ['his her hers its their', /-(him|her|them)$/],
  OUR: ['our ours', /-us$/],
};

const signsByWord = new Map<string, string[]>();
for (const [sign, [words]] of Object.entries(persons)) {
  for (const word of words.split(' ')) signsByWord.set(word, [...(signsByWord.get(word) ?? []), sign]);
}

/**
 * Returns whether the clip of a sentence rules out another translation. Returns false if the two only differ in
 * people that the signs don't distinguish: "While he reads, she holds his hand" with "he" and "she" exchanged, or
 * "Can you spell it?" for CAN FINGERSPELL.
 */
export function getIfSignsTellApart(right: string, wrong: string, gloss: string): boolean {
  const [wordsOfRight, wordsOfWrong] = [getWords(right), getWords(wrong)];
  if (wordsOfRight.length !== wordsOfWrong.length) return true;
  // In a quote, "I" is another person
  const isQuoted = gloss.includes('-says');
  const tellsWhetherWoman = /\b(WOMAN|MAN|GIRL|BOY)\b/.test(gloss);
  const tokens = gloss.replace(/[?!.,]/g, '').split(' ');
  return wordsOfRight.some((word, index) => {
    const other = wordsOfWrong[index]!;
    const [signs, otherSigns] = [signsByWord.get(word), signsByWord.get(other)];
    if (!signs || !otherSigns) return word !== other;
    if (signs.some((sign) => otherSigns.includes(sign))) return word !== other && tellsWhetherWoman;
    const isShown = (sign: string) =>
      tokens.some((token) => token.startsWith(sign) || persons[sign]![1].test(token));
    return isQuoted || signs.some(isShown);
  });
}

/** Returns comparable words: "I'm" as "I", and verbs without their endings. */
function getWords(text: string): string[] {
  const words = text.toLowerCase().match(/[a-z0-9'-]+/g) ?? [];
  return words.map((word) => {
    const plain = word.replace(/'(m|re|s|ll|ve)$/, '');
    if (signsByWord.has(plain)) return plain;
    if (/^(am|is|are|was|were|has|have|do|does)$/.test(plain)) return 'be';
    return plain.replace(/^(is|are|was|were|do|does)n't$/, 'not').replace(/s$/, '');
  });
}
