/** Whether the text begins with the prefix. */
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

/** The text without one leading occurrence of the prefix. */
export function removeXFromStartOfStr(text: string, prefix: string): string {
  if (typeof prefix !== 'string') throw new Error('84e7705e29');
  if (typeof text !== 'string') throw new Error('9000341b98');
  return strStartsWithX(text, prefix) ? text.slice(prefix.length) : text;
}

/** The text without one trailing occurrence of the suffix. */
export function removeXFromEndOfStr(text: string, suffix: string): string {
  if (typeof suffix !== 'string') throw new Error(`84e7705e29, ${text}, ${suffix}`);
  if (typeof text !== 'string') throw new Error(`9000341b98, ${text}, ${suffix}`);
  return strEndsWithX(text, suffix) ? text.slice(0, text.length - suffix.length) : text;
}
