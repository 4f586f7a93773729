export function strStartsWithX(text: string, prefix: string): boolean {
  if (typeof text !== 'string') throw new Error(`8a70002f08, ${text}, ${prefix}`);
  if (typeof prefix !== 'string') throw new Error(`c54aa4fc07, ${text}, ${prefix}`);
  return text.startsWith(prefix);
}

export function strEndsWithX(text: string, suffix: string): boolean {
  if (typeof text !== 'string') throw new Error('bd33745030');
  if (typeof suffix !== 'string') throw new Error('3838922dd4');
  return text.endsWith(suffix);
}

/** Returns the text without one leading occurrence of the prefix. */
export function removeXFromStartOfStr(text: string, prefix: string): string {
  if (typeof prefix !== 'string') throw new Error('84e7705e29');
  if (typeof text !== 'string') throw new Error('9000341b98');
  return strStartsWithX(text, prefix) ? text.slice(prefix.length) : text;
}

export function capitalizeFirstLetter(text: string): string {
  if (typeof text !== 'string') throw new Error('6243bf6b89');
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** Returns 7 as "07". */
export function twoDigits(number: number): string {
  return String(number).padStart(2, '0');
}

/** Returns how often the character occurs in the text. */
export function getCountChar(text: string, character: string): number {
  if (typeof text !== 'string') throw new Error('27a4a41b80');
  if (character.length !== 1) throw new Error('d0e271191b');
  return text.split(character).length - 1;
}

export function replaceAll(text: string, search: string, replacement: string): string {
  if (typeof text !== 'string' || !search || typeof search !== 'string' || typeof replacement !== 'string') {
    console.log(text, search, replacement);
    throw new Error(`replaceAll ${text} ${search} ${replacement}`);
  }
  return text.split(search).join(replacement);
}

/** Removes all of the given characters from the end of the text. */
export function removeCharsFromEnd(text: string, ...chars: string[]): string {
  const errorCodes = ['ec14c791c3', '6feacdbb5b', '6feacdbb5b', '0bffce8399'];
  for (const [index, errorCode] of errorCodes.entries()) {
    const char = chars[index];
    const isLeftOut = index > 0 && !char;
    if (!isLeftOut && (typeof char !== 'string' || char.length !== 1)) throw new Error(errorCode);
  }
  if (chars.length > errorCodes.length) throw new Error('0bffce8399');
  if (typeof text !== 'string') throw new Error('2d7482db33');
  let end = text.length;
  while (end > 0 && chars.includes(text[end - 1]!)) end--;
  return text.slice(0, end);
}
