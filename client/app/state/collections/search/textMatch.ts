const CURLY_QUOTE = /[\u2018\u2019\u201C\u201D]/;

/** Phones type curly quotes, the course has straight ones. */
export function normalizeQuotes<Text>(text: Text): Text {
  if (!text || typeof text !== 'string' || !CURLY_QUOTE.test(text)) return text;
  return text.replace(/[\u2019\u2018]/g, "'").replace(/[\u201C\u201D]/g, '"') as Text & string;
}

/** The form in which queries, translations and titles are compared. */
export function normalizeText(text: string): string {
  return normalizeQuotes(text.toLowerCase());
}

/** Only the words, with what belongs to them: "t-shirt", "don't". */
export function removePunctuation(text: string): string {
  return text.replace(/[\s.,:;!?…"()]+/g, ' ').trim();
}

/** Whether the text begins with the query, whatever their quotes look like. Capitals count. */
export function getIfPrefixMatch(text: string, query: string): boolean {
  return normalizeQuotes(text).startsWith(normalizeQuotes(query));
}

/** Whether a word of the text does: "ice cream" and "ice-cream" match "cream". */
export function getIfPrefixWordMatch(text: string, query: string): boolean {
  return hasWordThatStartsWith(normalizeQuotes(text), normalizeQuotes(query));
}

const isBetweenWords = (letter: string | undefined) => letter === ' ' || letter === '-';

/** The same for texts whose quotes are straight already. It is asked for thousands of signs at every key. */
export function hasWordThatStartsWith(text: string, query: string): boolean {
  let index = text.indexOf(query);
  while (index >= 0 && index < text.length) {
    if (index === 0 ? !isBetweenWords(text[0]) : isBetweenWords(text[index - 1])) return true;
    index = text.indexOf(query, index + 1);
  }
  return false;
}

/** The text itself, and what is left of it from each of its further words on. */
export function getWordStarts(text: string): string[] {
  const starts = [text];
  for (let index = 1; index < text.length; index++) {
    if (isBetweenWords(text[index - 1])) starts.push(text.slice(index));
  }
  return starts;
}
