function channelsOf(color: string): number[] {
  return [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
}

/** Mixes two colours like "#FFCC66". The weight is the share of the first one; 0 and nothing mean a half. */
export function getHexColorMix(first: string, second: string, weight?: number): string {
  const share = weight || 0.5;
  const others = channelsOf(second);
  const mixed = channelsOf(first).map((channel, index) =>
    Math.round(channel * share + others[index]! * (1 - share)),
  );
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
