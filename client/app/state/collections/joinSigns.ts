/**
 * Joins two copies of a list that were the same before: what was added to one of them is there, what was taken out of
 * one is gone.
 */
export function joinSigns(before: string[], here: string[], there: string[]): string[] {
  if (JSON.stringify(before) === JSON.stringify(there)) return here;
  const [wereThere, areHere] = [new Set(before), new Set(here)];
  const isLeft = (sign: string) => areHere.has(sign) || !wereThere.has(sign);
  return [...new Set([...there.filter(isLeft), ...here.filter((sign) => !wereThere.has(sign))])];
}
