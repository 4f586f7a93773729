import { neck, pointsPerMm } from '../body/camera';
import { frame } from '../body/frame';
import type { Piece } from '../body/handModel';
import type { Vector } from '../body/vectors';
import type { Rgb } from './colorIn';

const params = {
  /** How far a shadow falls aside and down, for each millimetre between the hand and the body. */
  aside: 0.2,
  down: 0.34,
  /** What it takes of red, green and blue where the hand is near, and how far away a hand takes half as much. */
  darkness: [0.36, 0.34, 0.28] as Rgb,
  halfAtMm: 190,
  /** How soft its edge is, in points, and how much softer with each millimetre. */
  softness: { least: 1.2, perMm: 0.02 },
  /** How near to the viewer the breast is at the height of the neck, and how much with each millimetre above. */
  breast: { nearness: 100, perMm: 0.32 },
  /** What touches the body throws no shadow. */
  leastMm: 12,
};

/** A round end of a shadow, in points of the picture. */
type Spot = { x: number; y: number; radius: number };

/** How much of the light is taken at each point. Nothing, between two pictures. */
const shadow = new Float32Array(frame.width * frame.height);

/**
 * Darkens the signer where the hands throw their shadows. The farther a hand is from the body, the farther below it lies
 * its shadow: so the viewer sees what moves forward.
 */
export function castShadow(picture: Uint8ClampedArray, pieces: Piece[], background: Rgb): void {
  let [first, last] = [shadow.length, 0];
  for (const { limb, from, to, fromRadius, toRadius } of pieces) {
    if (limb === 'sleeve') continue;
    const gap = Math.min(getGap(from), getGap(to));
    if (gap < params.leastMm) continue;
    const softness = params.softness.least + params.softness.perMm * gap;
    const strength = 1 / (1 + gap / params.halfAtMm);
    const rows = addSpots(getSpot(from, fromRadius), getSpot(to, toRadius), softness, strength);
    first = Math.min(first, rows.top * frame.width);
    last = Math.max(last, rows.bottom * frame.width);
  }
  const [red, green, blue] = background;
  const [darkRed, darkGreen, darkBlue] = params.darkness;
  for (let place = first; place < last; place++) {
    const strength = shadow[place]!;
    if (!strength) continue;
    shadow[place] = 0;
    const i = 4 * place;
    if (picture[i] === red && picture[i + 1] === green && picture[i + 2] === blue) continue;
    picture[i]! *= 1 - darkRed * strength;
    picture[i + 1]! *= 1 - darkGreen * strength;
    picture[i + 2]! *= 1 - darkBlue * strength;
  }
}

const getGap = ([, y, nearness]: Vector) => nearness - params.breast.nearness - params.breast.perMm * y;

function getSpot(point: Vector, radius: number): Spot {
  const gap = Math.max(0, getGap(point));
  return {
    x: neck.x + (point[0] + gap * params.aside) * pointsPerMm,
    y: neck.y - (point[1] - gap * params.down) * pointsPerMm,
    radius: radius * pointsPerMm,
  };
}

/** Adds what lies between two spots, and gives the rows that it fills. Shadows that overlap are no darker. */
function addSpots(a: Spot, b: Spot, softness: number, strength: number): { top: number; bottom: number } {
  const reach = Math.max(a.radius, b.radius) + softness;
  const [wayX, wayY, wider] = [b.x - a.x, b.y - a.y, b.radius - a.radius];
  const squaredLength = wayX * wayX + wayY * wayY || 1;
  const left = Math.max(0, Math.floor(Math.min(a.x, b.x) - reach));
  const right = Math.min(frame.width, Math.ceil(Math.max(a.x, b.x) + reach));
  const top = Math.max(0, Math.floor(Math.min(a.y, b.y) - reach));
  const bottom = Math.min(frame.height, Math.ceil(Math.max(a.y, b.y) + reach));
  for (let row = top; row < bottom; row++) {
    for (let column = left; column < right; column++) {
      const [x, y] = [column - a.x, row - a.y];
      const part = Math.min(1, Math.max(0, (x * wayX + y * wayY) / squaredLength));
      const [asideX, asideY] = [x - part * wayX, y - part * wayY];
      const distance = Math.sqrt(asideX * asideX + asideY * asideY);
      const inside = (a.radius + wider * part - distance) / softness + 0.5;
      if (inside <= 0) continue;
      const at = row * frame.width + column;
      shadow[at] = Math.max(shadow[at]!, strength * Math.min(1, inside));
    }
  }
  return { top, bottom };
}
