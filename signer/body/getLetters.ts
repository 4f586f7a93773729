import { digitsOfLongNumbers, handshapes, type Sign } from './handshapes';

/** The letters and digits of a spelled word. "M-I-A" is one word, and 10 is one sign. */
export function getLetters(word: string): Sign[] {
  const text = word
    .normalize('NFD')
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '');
  if (Object.hasOwn(handshapes, text)) return [handshapes[text]!];
  const digits = /\d\d/.test(text) ? digitsOfLongNumbers : handshapes;
  return [...text].map((letter) => digits[letter] ?? handshapes[letter]!);
}
