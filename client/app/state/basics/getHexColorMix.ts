/** Returns red, green and blue of a color like "#FFCC66", each from 0 to 255. */
export function getRgb(color: string): [red: number, green: number, blue: number] {
  const read = (start: number) => Number.parseInt(color.slice(start, start + 2), 16);
  return [read(1), read(3), read(5)];
}

/** Mixes two colors like "#FFCC66". `weight` is the share of the first. Default, also for 0: a half. */
export function getHexColorMix(first: string, second: string, weight?: number): string {
  const share = weight || 0.5;
  const others = getRgb(second);
  const mixed = getRgb(first).map((channel, index) =>
    Math.round(channel * share + others[index]! * (1 - share)),
  );
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
