/** Words for persons, by the sign that stands for them: "he" and "she", "his" and "her" have the same. */
const wordsBySign: Record<string, string> = {
  'IX-1': 'i me',
  'IX-2': 'you',
  'IX-3': 'he she him her it they them',
  WE: 'we us',
  'POSS-1': 'my mine',
  'POSS-2': 'your yours',
  'POSS-3': 'his her hers its their',
  OUR: 'our ours',
};

/** How else a sentence can show them: HELP-me, TURN-you. */
const endingsBySign: Record<string, RegExp> = {
  'IX-1': /-me$/,
  'IX-2': /-you$/,
  'IX-3': /-(him|her|them|left|right)$/,
  WE: /-us$/,
  'POSS-1': /-me$/,
  'POSS-2': /-you$/,
  'POSS-3': /-(him|her|them)$/,
  OUR: /-us$/,
};

const signsByWord = new Map<string, string[]>();
for (const [sign, words] of Object.entries(wordsBySign)) {
  for (const word of words.split(' ')) signsByWord.set(word, [...(signsByWord.get(word) ?? []), sign]);
}

/**
 * Whether the clip of a sentence rules out another translation. It doesn't where only persons differ whom no sign tells
 * apart: "While he reads, she holds his hand", with the two exchanged, or "Can you spell it?" for CAN FINGERSPELL.
 */
export function getIfSignsTellApart(right: string, wrong: string, gloss: string): boolean {
  const [wordsOfRight, wordsOfWrong] = [getWords(right), getWords(wrong)];
  if (wordsOfRight.length !== wordsOfWrong.length) return true;
  // Whoever is quoted says "I" of somebody else
  const isQuoted = gloss.includes('-says');
  const tellsWhetherWoman = /\b(WOMAN|MAN|GIRL|BOY)\b/.test(gloss);
  const tokens = gloss.replace(/[?!.,]/g, '').split(' ');
  return wordsOfRight.some((word, index) => {
    const other = wordsOfWrong[index]!;
    const [signs, otherSigns] = [signsByWord.get(word), signsByWord.get(other)];
    if (!signs || !otherSigns) return word !== other;
    if (signs.some((sign) => otherSigns.includes(sign))) return word !== other && tellsWhetherWoman;
    const isShown = (sign: string) =>
      tokens.some((token) => token.startsWith(sign) || endingsBySign[sign]!.test(token));
    return isQuoted || signs.some(isShown);
  });
}

/** "I'm" is I, and verbs follow the person. */
function getWords(text: string): string[] {
  const words = text.toLowerCase().match(/[a-z0-9'-]+/g) ?? [];
  return words.map((word) => {
    const plain = word.replace(/'(m|re|s|ll|ve)$/, '');
    if (signsByWord.has(plain)) return plain;
    if (/^(am|is|are|was|were|has|have|do|does)$/.test(plain)) return 'be';
    return plain.replace(/^(is|are|was|were|do|does)n't$/, 'not').replace(/s$/, '');
  });
}
