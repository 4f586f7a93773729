const time =
  '(today|tomorrow|yesterday|tonight|now|later|this morning|(?:last|next|every) \\w+|two weeks ago|on (?:the )?\\w+(?:day|end))';

interface Rule {
  /** Matches the text, which starts with a lower-case letter here. */
  from: RegExp;
  to: string;
  /** Excludes texts and glosses. */
  not?: RegExp;
}

/** Rules for other right translations: another word order, or a word that has no sign. */
const rules: Rule[] = [
  // "Today I'm tired" and "I'm tired today". In a question, the time can only come last
  { from: new RegExp(`^${time} (.+)([.!])$`), to: '$2 $1$3', not: /^today is | (how|until|what|when|who) / },
  {
    from: new RegExp(`^(.+)(?<! (?:about|by|for|of|since|the|until)) ${time}([.!])$`),
    to: '$2 $1$3',
    not: /^(a|and|but|imagine|maybe|nice|now|see|so|then) | (because|how|still|that|until|used to|when|while) /,
  },
  { from: /^please (.+)([.!])$/, to: '$1 please$2', not: / (until|while) / },
  { from: /^(?:and|so) (.+)$/, to: '$1', not: /\bAND\b|^and if / },
  { from: /^then (.+)$/, to: '$1', not: /\bNEXT\b/ },
  // "that" is optional before a clause ("I hope that she likes my shoes"), but not before a noun ("I know that
  // sentence")
  { from: /(hope|know|possible|says?|suggest|thinks?|(?:promise|told) \w+) that (\w\S* .+)$/, to: '$1 $2' },
  { from: /^why (is|are) there /, to: 'why $1 ' },
];

/** Returns further right answers for building the translation with word buttons. */
export function findOtherTranslations(texts: string[], gloss: string): string[] {
  const others = texts.flatMap((written) => {
    const text = beginSmall(written, gloss);
    const fitting = rules.filter(({ from, not }) => from.test(text) && !not?.test(text) && !not?.test(gloss));
    return fitting.map(({ from, to }) => text.replace(from, to));
  });
  const sentences = others.map((text) => text[0]!.toUpperCase() + text.slice(1));
  return [...new Set(sentences)].filter((text) => !texts.includes(text));
}

/** Returns the text with a lower-case first letter, unless it starts with a name. */
function beginSmall(text: string, gloss: string): string {
  const [word = ''] = text.match(/^\w+/) ?? [];
  const isName = gloss.split(/[ ,.?!]+/).includes([...word.toUpperCase()].join('-'));
  return isName || /^(I|Dad|Deaf)$/.test(word) ? text : text[0]!.toLowerCase() + text.slice(1);
}
