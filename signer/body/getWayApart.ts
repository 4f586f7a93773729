import { buildHand, type Piece } from './handModel';
import { getWrist, type Held, mirrored, mirrorPiece } from './held';
import { add, cross, dot, length, mix, subtract, times, unit, type Vector } from './vectors';

const params = {
  /** How deep touching hands are pressed into each other. */
  pressedMm: 10,
  /** Radius of a sphere around a whole hand, and the distance of its middle from the wrist. */
  reachMm: 125,
  middleMm: 85,
  mostSteps: 12,
};

export const aside: Vector = [-1, 0, 0];
/** Moves the right hand in front of the left one. */
export const toFront: Vector = [0, 0, 1];

/**
 * Returns how far the right hand has to move to only touch the left one; null if they don't overlap. Mirrored hands move in
 * the given direction.
 */
export function getWayApart(left: Held, right: Held, wayOfMirrorImages: Vector): Vector | null {
  if (length(subtract(mirrored(getMiddle(left)), getMiddle(right))) > 2 * params.reachMm) return null;
  const lefts = buildHand(left.pose, left.axes, getWrist(left)).map((piece) => toBone(mirrorPiece(piece)));
  const rights = buildHand(right.pose, right.axes, getWrist(right)).map(toBone);
  const isMirrored = isMirrorImage(left, right);
  let way: Vector = [0, 0, 0];
  for (let step = 0; step < params.mostSteps; step++) {
    const push = getDeepestPush(lefts, rights, way);
    if (!push) break;
    way = add(way, isMirrored ? times(wayOfMirrorImages, length(push)) : push);
  }
  return length(way) > 0 ? way : null;
}

const getMiddle = (held: Held): Vector => add(getWrist(held), times(held.axes[1], params.middleMm));

export const isMirrorImage = (left: Held, right: Held): boolean =>
  length(subtract(left.at, right.at)) < 2 &&
  left.axes.every((axis, i) => length(subtract(axis, right.axes[i]!)) < 0.05);

/** A piece with a sphere around it, for a quick test. */
type Bone = { piece: Piece; middle: Vector; reach: number };

const toBone = (piece: Piece): Bone => ({
  piece,
  middle: mix(piece.from, piece.to, 0.5),
  reach: length(subtract(piece.to, piece.from)) / 2 + Math.max(piece.fromRadius, piece.toRadius),
});

/** Returns what separates the two pieces that overlap most, after the right hand has moved by `moved`. */
function getDeepestPush(lefts: Bone[], rights: Bone[], moved: Vector): Vector | null {
  let deepest = params.pressedMm;
  let push: Vector | null = null;
  for (const a of lefts) {
    for (const b of rights) {
      const x = b.middle[0] + moved[0] - a.middle[0];
      const y = b.middle[1] + moved[1] - a.middle[1];
      const z = b.middle[2] + moved[2] - a.middle[2];
      const reach = a.reach + b.reach - deepest;
      if (x * x + y * y + z * z > reach * reach) continue;
      const { depth, normal } = getDepth(a.piece, b.piece, moved);
      if (depth <= deepest) continue;
      deepest = depth;
      push = times(normal, depth - params.pressedMm + 1);
    }
  }
  return push;
}

/** Returns how far two pieces overlap, and the direction that separates the second from the first. */
function getDepth(a: Piece, b: Piece, moved: Vector): { depth: number; normal: Vector } {
  const from = add(b.from, moved);
  const [wayA, wayB] = [subtract(a.to, a.from), subtract(b.to, b.from)];
  const [partA, partB] = getNearestParts(wayA, wayB, subtract(a.from, from));
  const between = subtract(add(from, times(wayB, partB)), add(a.from, times(wayA, partA)));
  const distance = length(between);
  const getRadius = ({ fromRadius, toRadius }: Piece, part: number) =>
    fromRadius + (toRadius - fromRadius) * part;
  return {
    depth: getRadius(a, partA) + getRadius(b, partB) - distance,
    normal: distance > 2 ? times(between, 1 / distance) : getWayAcross(wayA, wayB),
  };
}

function getWayAcross(a: Vector, b: Vector): Vector {
  const way = unit(cross(a, b));
  return length(way) < 0.5 ? toFront : times(way, dot(way, toFront) < 0 ? -1 : 1);
}

const clampPart = (part: number) => Math.min(1, Math.max(0, part));

/** Returns where two line segments are nearest to each other, as parts of their lengths. */
function getNearestParts(wayA: Vector, wayB: Vector, between: Vector): [number, number] {
  const [aa, bb, ab] = [dot(wayA, wayA) || 1, dot(wayB, wayB) || 1, dot(wayA, wayB)];
  const [ac, bc] = [dot(wayA, between), dot(wayB, between)];
  const skewness = aa * bb - ab * ab;
  const partA = skewness > 1e-6 ? clampPart((ab * bc - ac * bb) / skewness) : 0;
  const partB = clampPart((ab * partA + bc) / bb);
  return [clampPart((ab * partB - ac) / aa), partB];
}
