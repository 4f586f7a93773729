/** A whole number from 0 to 2³² − 1 that depends on the text alone (FNV-1a). */
export function hashText(text: string): number {
  let hash = 0x811c9dc5;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 0x01000193);
  }
  // The last bits of the plain sum follow the text's last letter; this spreads them.
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  return (hash ^ (hash >>> 13)) >>> 0;
}

/** The items in an order that looks random and stays the same, so that an unchanged source gives unchanged tables. */
export function mix<Item>(items: Item[], seed: string): Item[] {
  const keyed = items.map((item, index) => ({ item, key: hashText(`${seed}/${index}`) }));
  return keyed.sort((a, b) => a.key - b.key).map(({ item }) => item);
}
