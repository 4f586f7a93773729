const CURLY_QUOTE = /[\u2018\u2019\u201C\u201D]/;

/** Replaces curly quotes, which phones type, by straight ones. */
export function normalizeQuotes<Text>(text: Text): Text {
  if (!text || typeof text !== 'string' || !CURLY_QUOTE.test(text)) return text;
  return text.replace(/[\u2019\u2018]/g, "'").replace(/[\u201C\u201D]/g, '"') as Text & string;
}

/** Returns the form in which queries, translations and titles are compared. */
export function normalizeText(text: string): string {
  return normalizeQuotes(text.toLowerCase());
}

/** Removes punctuation, except within words such as "t-shirt" and "don't". */
export function removePunctuation(text: string): string {
  return text.replace(/[\s.,:;!?…"()]+/g, ' ').trim();
}

/** Returns whether the text starts with the query. Case-sensitive, but ignores the kind of quotes. */
export function getIfPrefixMatch(text: string, query: string): boolean {
  return normalizeQuotes(text).startsWith(normalizeQuotes(query));
}

/** Returns whether a word of the text starts with the query: "ice cream" and "ice-cream" match "cream". */
export function getIfPrefixWordMatch(text: string, query: string): boolean {
  return hasWordThatStartsWith(normalizeQuotes(text), normalizeQuotes(query));
}

const isBetweenWords = (letter: string | undefined) => letter === ' ' || letter === '-';

/** Like `getIfPrefixWordMatch`, but faster, for normalized texts. Each keystroke checks thousands of signs. */
export function hasWordThatStartsWith(text: string, query: string): boolean {
  let index = text.indexOf(query);
  while (index >= 0 && index < text.length) {
    if (index === 0 ? !isBetweenWords(text[0]) : isBetweenWords(text[index - 1])) return true;
    index = text.indexOf(query, index + 1);
  }
  return false;
}

/** Returns the text, and the rest of it from each further word on. */
export function getWordStarts(text: string): string[] {
  const starts = [text];
  for (let index = 1; index < text.length; index++) {
    if (isBetweenWords(text[index - 1])) starts.push(text.slice(index));
  }
  return starts;
}
