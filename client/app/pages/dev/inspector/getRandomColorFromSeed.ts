const DARKEST = 215;
const RANGE = 40;

function seededRandom(seed: string): number {
  let hash = 0;
  for (let index = 0; index < seed.length; index++) hash = (hash << 5) - hash + seed.charCodeAt(index);
  return Math.abs(hash);
}

/** Returns a light colour, always the same for a text. */
export function getRandomColorFromSeed(seed: string): string {
  const random = seededRandom(seed);
  const channels = [random % RANGE, (random >> 8) % RANGE, (random >> 16) % RANGE];
  return `rgb(${channels.map((channel) => DARKEST + channel).join(',')})`;
}
