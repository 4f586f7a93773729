import { neck, pointsPerMm } from '../body/camera';
import { frame, pixels, sharpness } from '../body/frame';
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

/** A round end of a shadow. */
type Spot = { x: number; y: number; radius: number };

/**
 * How much of the light is taken at each point. Nothing, between two pictures. It is soft, so
 * the pixels between share it. The last row has one below it, too.
 */
const shadow = new Float32Array(frame.width * (frame.height + 2));

/**
 * Darkens the signer where the hands throw their shadows. The farther a hand is from the body, the farther below it lies
 * its shadow: so the viewer sees what moves forward.
 */
export function castShadow(picture: Uint8ClampedArray, pieces: Piece[], background: Rgb): void {
  const area = { left: frame.width, right: 0, top: frame.height, bottom: 0 };
  for (const { limb, from, to, fromRadius, toRadius } of pieces) {
    if (limb === 'sleeve') continue;
    const gap = Math.min(getGap(from), getGap(to));
    if (gap < params.leastMm) continue;
    const softness = params.softness.least + params.softness.perMm * gap;
    const strength = 1 / (1 + gap / params.halfAtMm);
    addSpots(getSpot(from, fromRadius), getSpot(to, toRadius), softness, strength, area);
  }
  const [red, green, blue] = background;
  const [darkRed, darkGreen, darkBlue] = params.darkness;
  for (let row = area.top * sharpness; row < area.bottom * sharpness; row++) {
    for (let column = area.left * sharpness; column < area.right * sharpness; column++) {
      const strength = getStrength(column, row);
      if (!strength) continue;
      const i = 4 * (row * pixels.width + column);
      if (picture[i] === red && picture[i + 1] === green && picture[i + 2] === blue) continue;
      picture[i]! *= 1 - darkRed * strength;
      picture[i + 1]! *= 1 - darkGreen * strength;
      picture[i + 2]! *= 1 - darkBlue * strength;
    }
  }
  for (let row = area.top; row < area.bottom; row++)
    shadow.fill(0, row * frame.width + area.left, row * frame.width + area.right);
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

type Area = { left: number; right: number; top: number; bottom: number };

/** Adds what lies between two spots. Shadows that overlap are no darker. */
function addSpots(a: Spot, b: Spot, softness: number, strength: number, area: Area): void {
  const reach = Math.max(a.radius, b.radius) + softness;
  const [wayX, wayY, wider] = [b.x - a.x, b.y - a.y, b.radius - a.radius];
  const squaredLength = wayX * wayX + wayY * wayY || 1;
  const left = Math.max(0, Math.floor(Math.min(a.x, b.x) - reach));
  const right = Math.min(frame.width, Math.ceil(Math.max(a.x, b.x) + reach));
  const top = Math.max(0, Math.floor(Math.min(a.y, b.y) - reach));
  const bottom = Math.min(frame.height, Math.ceil(Math.max(a.y, b.y) + reach));
  for (let row = top; row < bottom; row++) {
    for (let column = left; column < right; column++) {
      const [x, y] = [column + 0.5 - a.x, row + 0.5 - a.y];
      const part = Math.min(1, Math.max(0, (x * wayX + y * wayY) / squaredLength));
      const [asideX, asideY] = [x - part * wayX, y - part * wayY];
      const distance = Math.sqrt(asideX * asideX + asideY * asideY);
      const inside = (a.radius + wider * part - distance) / softness + 0.5;
      if (inside <= 0) continue;
      const at = row * frame.width + column;
      shadow[at] = Math.max(shadow[at]!, strength * Math.min(1, inside));
    }
  }
  area.left = Math.min(area.left, left);
  area.right = Math.max(area.right, right);
  area.top = Math.min(area.top, top);
  area.bottom = Math.max(area.bottom, bottom);
}

/** What a pixel has of the shadow of the four points around it. */
function getStrength(column: number, row: number): number {
  const [x, y] = [(column + 0.5) / sharpness - 0.5, (row + 0.5) / sharpness - 0.5];
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const [partX, partY] = [x - left, y - top];
  const i = top * frame.width + left;
  const above = shadow[i]! * (1 - partX) + shadow[i + 1]! * partX;
  const below = shadow[i + frame.width]! * (1 - partX) + shadow[i + frame.width + 1]! * partX;
  return above * (1 - partY) + below * partY || 0;
}
