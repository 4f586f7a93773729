import { type Axes, add, cross, mix, place, times, turn, type Vector } from './vectors';

/**
 * The joints of a right hand. Its origin is the wrist; with the palm to the viewer and the fingers up, x runs to the
 * thumb's side, y to the fingertips and z out of the palm. Lengths are millimetres, angles degrees.
 */
export type HandPose = {
  /** Index, middle, ring, little finger: how far each is bent at the knuckle, the middle joint and the last joint. */
  bends: [Bend, Bend, Bend, Bend];
  /** How far each finger leans towards the thumb's side. */
  leans: [number, number, number, number];
  thumb: Thumb;
};
export type Bend = [knuckle: number, middle: number, last: number];
/** Where the thumb's two joints and its tip are, and where its nail faces. */
export type Thumb = { joints: [Vector, Vector, Vector]; nail: Vector };

/** A piece of the body with round ends. Pieces of one limb flow into each other; between limbs runs a line. */
export type Piece = {
  limb: Limb;
  from: Vector;
  to: Vector;
  fromRadius: number;
  toRadius: number;
  /** Where the nail of a fingertip faces. */
  nail?: Vector;
};
export type Limb = 'index' | 'middle' | 'ring' | 'little' | 'thumb' | 'palm' | 'sleeve';

type FingerBuild = {
  limb: Limb;
  base: Vector;
  lengths: [number, number, number];
  radii: [number, number, number, number];
};

const fingers: FingerBuild[] = [
  { limb: 'index', base: [26, 84, 0], lengths: [42, 27, 20], radii: [12.5, 12, 11.4, 10.4] },
  { limb: 'middle', base: [4.5, 87, -2], lengths: [46, 30, 21], radii: [12.5, 12, 11.4, 10.4] },
  { limb: 'ring', base: [-17, 82, -1], lengths: [42, 28, 21], radii: [12.3, 11.8, 11.2, 10.2] },
  { limb: 'little', base: [-37, 72, 2], lengths: [33, 22, 19], radii: [11.4, 10.9, 10.3, 9.4] },
];
const thumbRoot: Vector = [17, 20, 9];
const thumbRadii = [16, 13.4, 12.4, 10.8];

type Chain = { joints: Vector[]; nail: Vector };

function bendFinger({ base, lengths }: FingerBuild, bend: Bend, lean: number): Chain {
  const side = turn([1, 0, 0], [0, 0, 1], -lean);
  let direction = turn([0, 1, 0], [0, 0, 1], -lean);
  const joints = [base];
  for (const [i, boneLength] of lengths.entries()) {
    direction = turn(direction, side, bend[i]!);
    joints.push(add(joints[i]!, times(direction, boneLength)));
  }
  return { joints, nail: cross(direction, side) };
}

export function getFingertip(finger: 0 | 1 | 2 | 3, bend: Bend, lean: number): Vector {
  return bendFinger(fingers[finger]!, bend, lean).joints[3]!;
}

function toPieces(limb: Limb, { joints, nail }: Chain, radii: readonly number[]): Piece[] {
  return joints.slice(1).map((to, i) => ({
    limb,
    from: joints[i]!,
    to,
    fromRadius: radii[i]!,
    toRadius: radii[i + 1]!,
    ...(i === 2 && { nail }),
  }));
}

/** The pieces of a hand, turned the way it is held, with its wrist at the given place. */
export function buildHand(pose: HandPose, axes: Axes, wrist: Vector): Piece[] {
  const chains = fingers.map((finger, i) => bendFinger(finger, pose.bends[i]!, pose.leans[i]!));
  const pieces = [
    ...chains.flatMap((chain, i) => toPieces(fingers[i]!.limb, chain, fingers[i]!.radii)),
    ...toPieces('thumb', { joints: [thumbRoot, ...pose.thumb.joints], nail: pose.thumb.nail }, thumbRadii),
    ...buildPalm(chains),
  ];
  return pieces.map((piece) => ({
    ...piece,
    from: add(wrist, place(axes, piece.from)),
    to: add(wrist, place(axes, piece.to)),
    ...(piece.nail && { nail: place(axes, piece.nail) }),
  }));
}

/** A bone behind each finger, and webs between the fingers. */
function buildPalm(chains: Chain[]): Piece[] {
  const bone = (from: Vector, to: Vector, fromRadius: number, toRadius: number): Piece => ({
    limb: 'palm',
    from,
    to,
    fromRadius,
    toRadius,
  });
  const knuckles = chains.map(({ joints }) => joints[0]!);
  const webs = chains.slice(1).map(({ joints: b }, i) => {
    const { joints: a } = chains[i]!;
    return bone(mix(a[0]!, a[1]!, 0.3), mix(b[0]!, b[1]!, 0.3), 10, 10);
  });
  const ballOfLittleFinger = bone([-14, 18, 5], [-31, 56, 5], 15, 13);
  return [
    ...knuckles.map((end) => bone([end[0] * 0.4, 4, 0], end, 15, 12)),
    ...knuckles.slice(1).map((knuckle, i) => bone(knuckles[i]!, knuckle, 12, 12)),
    ...webs,
    ballOfLittleFinger,
  ];
}
