import type { TransResult } from './table/entries';

/** What a text says, without its looks: for those who listen. */
export function getPlainText(text: TransResult): string {
  return [text]
    .flat(2)
    .map((piece) => (typeof piece === 'string' ? piece : piece.text))
    .join('');
}
