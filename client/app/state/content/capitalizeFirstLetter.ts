export function capitalizeFirstLetter(text: string): string {
  if (typeof text !== 'string') throw new Error('6243bf6b89');
  return text.charAt(0).toUpperCase() + text.slice(1);
}
