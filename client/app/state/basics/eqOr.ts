/** Returns whether the value equals one of the candidates. */
export function eqOr(value: unknown, ...candidates: unknown[]): boolean {
  return candidates.some((candidate) => candidate === value);
}
