import type { TransResult } from './table/entries';

/** Returns a text without its styles, for screen readers. */
export function getPlainText(text: TransResult): string {
  return [text]
    .flat(2)
    .map((piece) => (typeof piece === 'string' ? piece : piece.text))
    .join('');
}
