/** Returns the previous element. The last one comes before the first. */
export function getPreviousElement<Element>(
  list: Element[],
  element: Element,
  noThrow?: boolean,
): Element | undefined {
  const index = list.indexOf(element);
  if (index < 0) {
    if (noThrow) return undefined;
    throw new Error('2kmtNK');
  }
  return list.at(index - 1);
}

/** Returns the next element. The first one comes after the last. */
export function getNextElement<Element>(list: Element[], element: Element): Element | undefined {
  return list[(list.indexOf(element) + 1) % list.length];
}
