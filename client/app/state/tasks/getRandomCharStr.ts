const firstCharacter = '!'.charCodeAt(0);
const characterCount = 94;

/** Random printable characters without blanks, so that two tasks of equal content have different ids. */
export function getRandomCharStr(count?: number): string {
  const getRandomCharacter = () =>
    String.fromCharCode(firstCharacter + Math.floor(Math.random() * characterCount));
  return Array.from({ length: count || 5 }, getRandomCharacter).join('');
}
