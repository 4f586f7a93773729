import { digitsOfLongNumbers, handshapes, type Sign } from './handshapes';

/** Returns the handshapes of a spelled word, such as "M-I-A". The number 10 has a single one. */
export function getLetters(word: string): Sign[] {
  const text = word
    .normalize('NFD')
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '');
  if (Object.hasOwn(handshapes, text)) return [handshapes[text]!];
  const digits = /\d\d/.test(text) ? digitsOfLongNumbers : handshapes;
  return [...text].map((letter) => digits[letter] ?? handshapes[letter]!);
}
