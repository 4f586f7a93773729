import { getRandomIntBetween0AndN } from '@/state/learnFlow/random/getRandomIntBetween0AndN';

const FIRST = '!'.charCodeAt(0);
const LAST = '~'.charCodeAt(0);

/** Random printable characters without blanks, so that two tasks of equal content have different ids. */
export function getRandomCharStr(count?: number): string {
  const getRandomCharacter = () => String.fromCharCode(FIRST + getRandomIntBetween0AndN(LAST - FIRST));
  return Array.from({ length: count || 5 }, getRandomCharacter).join('');
}
