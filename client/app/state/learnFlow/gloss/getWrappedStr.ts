/** The text in quotation marks that it does not hold itself. */
export function getWrappedStr(text: string, preferDouble?: boolean): string {
  if (!text.includes("'")) return `'${text}'`;
  if (!text.includes('"')) return `"${text}"`;
  return text.includes('`') || preferDouble ? `"${text.replaceAll('"', '\\"')}"` : `\`${text}\``;
}
