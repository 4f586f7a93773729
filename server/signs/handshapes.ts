import { type Bend, getFingertip, type HandPose, type Thumb } from './handModel';
import { type Axes, across, add, cross, type Vector } from './vectors';

/** A hand held still: its shape, how it is turned, and where it is, in millimetres from its usual place. */
export type HeldHand = { pose: HandPose; axes: Axes; at: Vector };

// How a finger can be bent
const up: Bend = [0, 3, 3];
const fist: Bend = [84, 104, 62];
const draped: Bend = [74, 78, 14];
const claw: Bend = [36, 112, 46];
const round: Bend = [46, 46, 30];
const pinch: Bend = [58, 58, 34];
const folded: Bend = [66, 56, 30];
const loose: Bend = [28, 34, 16];
const hook: Bend = [6, 92, 50];

const thumbs = {
  beside: {
    joints: [
      [46, 50, 14],
      [49, 76, 20],
      [46, 100, 24],
    ],
    nail: [1, 0, 0.5],
  },
  overFist: {
    joints: [
      [46, 48, 30],
      [36, 66, 60],
      [4, 74, 66],
    ],
    nail: [0, 0.3, 1],
  },
  overRing: {
    joints: [
      [40, 44, 30],
      [20, 62, 48],
      [-8, 68, 60],
    ],
    nail: [0, 0.3, 1],
  },
  acrossPalm: {
    joints: [
      [42, 42, 22],
      [20, 60, 30],
      [-8, 66, 26],
    ],
    nail: [0.1, 0.2, 1],
  },
  loose: {
    joints: [
      [44, 44, 16],
      [52, 66, 26],
      [50, 90, 34],
    ],
    nail: [0.8, 0, 0.6],
  },
  out: {
    joints: [
      [48, 42, 10],
      [72, 62, 10],
      [96, 76, 8],
    ],
    nail: [0.2, 1, -0.5],
  },
  betweenIndexAndMiddle: {
    joints: [
      [46, 46, 16],
      [26, 70, 34],
      [14, 103, 47],
    ],
    nail: [0, 0.1, 1],
  },
  onMiddle: {
    joints: [
      [46, 46, 18],
      [40, 78, 26],
      [20, 110, 27],
    ],
    nail: [0.5, 0, 1],
  },
  underTwo: {
    joints: [
      [42, 44, 20],
      [20, 62, 30],
      [-7, 68, 48],
    ],
    nail: [0, 0.2, 1],
  },
  underThree: {
    joints: [
      [38, 40, 24],
      [8, 54, 32],
      [-27, 60, 46],
    ],
    nail: [0, 0.2, 1],
  },
  alongIndex: {
    joints: [
      [48, 46, 10],
      [62, 74, 10],
      [60, 112, 8],
    ],
    nail: [1, 0, 0],
  },
} satisfies Record<string, Thumb>;

/** The pad of the thumb on the pad of a finger. */
function touching(finger: 0 | 1 | 2 | 3, bend: Bend, lean = 0): Thumb {
  const tip = add(getFingertip(finger, bend, lean), [3, -15, 0]);
  return {
    joints: [[42, 34, 26], [(44 + tip[0]) / 2, tip[1] - 16, (32 + tip[2]) / 2 + 4], tip],
    nail: [0, -1, 0.4],
  };
}

// Where the fingers point and where the palm faces, for the viewer
const forward = held([0, 1, 0], [0, 0, 1]);
const sideways = held([0, 1, 0], [0.85, 0, 0.5]);
const halfSideways = held([0, 1, 0], [0.6, 0, 0.8]);
const pointingAcross = held([0.95, 0.05, 0.3], [0.2, -0.25, -1]);
const hanging = held([0.25, -0.95, 0.2], [0.3, 0, -1]);
const inwards = held([0, 1, 0], [0, 0, -1]);

export function held(fingers: Vector, palm: Vector): Axes {
  const y = across(fingers, [0, 0, 0]);
  const z = across(palm, y);
  return [cross(y, z), y, z];
}

function hand(
  bends: HandPose['bends'],
  thumb: Thumb,
  axes = forward,
  leans: HandPose['leans'] = [0, 0, 0, 0],
): HeldHand {
  const [, fingers] = axes;
  return {
    pose: { bends, leans, thumb },
    axes,
    at: [-62 * fingers[0], -90 * fingers[1] - 18 * Math.abs(fingers[0]), 0],
  };
}

export const moved = (held: HeldHand, by: Vector): HeldHand => ({ ...held, at: add(held.at, by) });

const apart: HandPose['leans'] = [14, 4, -6, -18];

/** Between two words. */
export const relaxed = moved(
  hand([loose, loose, loose, loose], thumbs.loose, held([0, 1, 0.25], [0.35, -0.2, 1])),
  [0, -26, 0],
);
/** Below the picture. */
export const rest: HeldHand = moved(relaxed, [30, -190, 0]);

const pointAt = (fingers: Vector, palm: Vector, at: Vector): HeldHand => ({
  ...hand([up, fist, fist, fist], thumbs.overFist, held(fingers, palm)),
  at,
});
const flatAt = (fingers: Vector, palm: Vector, at: Vector): HeldHand => ({
  ...hand([up, up, up, up], thumbs.alongIndex, held(fingers, palm)),
  at,
});

/** The finger points at somebody; the flat hand says what belongs to them. 1 is the signer, 2 the viewer. */
export const pointing: Record<string, HeldHand | HeldHand[]> = {
  'IX-1': pointAt([0.85, 0.1, -0.45], [-0.2, -0.8, -0.5], [4, -50, 30]),
  'IX-2': pointAt([0.3, 0.1, 0.95], [0.2, -1, 0], [0, -60, 0]),
  'IX-3': pointAt([-0.75, 0.15, 0.6], [-0.2, -1, 0], [40, -60, 0]),
  'POSS-1': flatAt([0.95, 0.2, -0.1], [0, 0, -1], [20, -70, 30]),
  'POSS-2': flatAt([0, 1, 0.1], [0, -0.1, 1], [10, -80, 0]),
  'POSS-3': flatAt([-0.3, 0.95, 0.1], [-0.75, -0.2, 0.6], [0, -80, 0]),
};
Object.assign(pointing, { me: pointing['IX-1'], you: pointing['IX-2'] });

export const handshapes: Record<string, HeldHand | HeldHand[]> = {
  A: hand([fist, fist, fist, fist], thumbs.beside),
  B: hand([up, up, up, up], thumbs.acrossPalm),
  C: hand(
    [round, round, round, round],
    {
      joints: [
        [44, 34, 30],
        [46, 46, 56],
        [42, 62, 80],
      ],
      nail: [0, -1, 0.3],
    },
    sideways,
  ),
  D: hand([up, pinch, pinch, pinch], touching(1, pinch), held([0, 1, 0], [0.75, 0, 0.65])),
  E: hand([claw, claw, claw, claw], {
    joints: [
      [42, 38, 22],
      [20, 54, 36],
      [-14, 56, 38],
    ],
    nail: [0, -0.3, 1],
  }),
  F: hand([pinch, up, up, up], touching(0, pinch, 24), held([0, 1, 0], [0.55, 0, 0.85]), [24, 4, -6, -18]),
  G: hand([up, fist, fist, fist], thumbs.alongIndex, pointingAcross),
  H: hand(
    [up, up, fist, fist],
    {
      joints: [
        [34, 44, 28],
        [16, 60, 46],
        [-10, 66, 60],
      ],
      nail: [0, 0.3, 1],
    },
    pointingAcross,
  ),
  I: hand([fist, fist, fist, up], thumbs.overFist),
  J: [
    hand([fist, fist, fist, up], thumbs.overFist, forward),
    moved(
      hand([fist, fist, fist, up], thumbs.overFist, held([0.05, 0.9, 0.45], [0.6, -0.3, 0.7])),
      [4, -45, 0],
    ),
    moved(
      hand([fist, fist, fist, up], thumbs.overFist, held([0.4, 0.8, 0.5], [0.85, -0.1, -0.5])),
      [42, -62, 0],
    ),
    moved(
      hand([fist, fist, fist, up], thumbs.overFist, held([0.45, 0.85, 0.2], [0.4, 0, -0.9])),
      [70, -25, 0],
    ),
  ],
  K: hand([up, [40, 5, 5], fist, fist], thumbs.onMiddle, forward, [6, -3, 0, 0]),
  L: hand([up, fist, fist, fist], thumbs.out),
  M: hand([draped, draped, draped, fist], thumbs.underThree),
  N: hand([draped, draped, fist, fist], thumbs.underTwo),
  O: hand([pinch, pinch, pinch, pinch], touching(0, pinch), sideways),
  P: hand([up, [62, 5, 5], fist, fist], thumbs.onMiddle, held([0.75, -0.35, 0.6], [0.05, -0.85, -0.45])),
  Q: hand([up, fist, fist, fist], thumbs.alongIndex, hanging),
  R: hand([[4, 3, 3], [-8, 6, 6], fist, fist], thumbs.overRing, forward, [-4, 14, 0, 0]),
  S: hand([fist, fist, fist, fist], thumbs.overFist),
  T: hand([fist, fist, fist, fist], thumbs.betweenIndexAndMiddle, forward, [14, -3, 0, 0]),
  U: hand([up, up, fist, fist], thumbs.overRing),
  V: hand([up, up, fist, fist], thumbs.overRing, forward, [12, -10, 0, 0]),
  W: hand([up, up, up, fist], thumbs.underThree, forward, [14, 0, -14, 0]),
  X: hand([hook, fist, fist, fist], thumbs.overFist, halfSideways),
  Y: hand([fist, fist, fist, up], thumbs.out, forward, [0, 0, 0, -24]),
  Z: (
    [
      [36, 32, 0],
      [-36, 32, 0],
      [36, -32, 0],
      [-36, -32, 0],
    ] as Vector[]
  ).map((by) => moved(hand([up, fist, fist, fist], thumbs.overFist), by)),
  '0': hand([pinch, pinch, pinch, pinch], touching(0, pinch), sideways),
  '1': hand([up, fist, fist, fist], thumbs.overFist, inwards),
  '2': hand([up, up, fist, fist], thumbs.overRing, inwards, [12, -10, 0, 0]),
  '3': hand([up, up, fist, fist], thumbs.out, inwards, [10, -10, 0, 0]),
  '4': hand([up, up, up, up], thumbs.acrossPalm, inwards, apart),
  '5': hand([up, up, up, up], thumbs.out, inwards, apart),
  '6': hand([up, up, up, folded], touching(3, folded, 16), forward, [12, 0, -12, 16]),
  '7': hand([up, up, folded, up], touching(2, folded, 10), forward, [12, 4, 10, -16]),
  '8': hand([up, folded, up, up], touching(1, folded, 8), forward, [12, 8, -4, -16]),
  '9': hand([pinch, up, up, up], touching(0, pinch, 24), held([0, 1, 0], [0.55, 0, 0.85]), [24, 4, -6, -18]),
  '10': [0.9, 0.2, 0.9, 0.2].map((side) =>
    hand([fist, fist, fist, fist], thumbs.out, held([0.9 - side, 0, side], [side, 0, side - 0.9])),
  ),
};
