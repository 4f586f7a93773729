interface ShuffleOptions {
  /** Leaves the given list as it is. */
  copy?: boolean;
  /** Where the randomness comes from: numbers from 0 up to, but not including, 1. */
  rng?: () => number;
}

/** The list in random order: the given list itself, unless a copy is asked for. */
export function shuffle<Element>(
  list: Element[],
  { copy = false, rng = Math.random }: ShuffleOptions = {},
): Element[] {
  const shuffled = copy ? [...list] : list;
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = Math.floor(rng() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return shuffled;
}
