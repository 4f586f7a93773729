/** Returns the text in single or double quotes, whichever it doesn't contain. */
export function getWrappedStr(text: string, preferDouble?: boolean): string {
  if (!text.includes("'")) return `'${text}'`;
  if (!text.includes('"')) return `"${text}"`;
  return text.includes('`') || preferDouble ? `"${text.replaceAll('"', '\\"')}"` : `\`${text}\``;
}
