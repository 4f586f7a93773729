/** A coin flip by the clock. */
export function getRandomBool(): boolean {
  return Date.now() % 2 === 0;
}
