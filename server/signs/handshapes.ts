import { type Bend, getFingertip, type HandPose, type Thumb } from './handModel';
import { type Axes, across, add, cross, unit, type Vector } from './vectors';

/** A hand held still: its shape, how it is turned, and where its wrist is, seen from the middle of the usual place. */
export type HeldHand = { pose: HandPose; axes: Axes; at: Vector };
/** A sign that moves is a row of hands. */
export type Sign = HeldHand | HeldHand[];

type Fingers = HandPose['bends'];
type Leans = HandPose['leans'];

// How far a finger is bent: at the knuckle, at the middle joint, at the last joint
const up: Bend = [0, 3, 3];
const fist: Bend = [84, 104, 62];
const draped: Bend = [74, 78, 14];
const claw: Bend = [36, 112, 46];
const round: Bend = [46, 46, 30];
const pinch: Bend = [58, 58, 34];
const folded: Bend = [66, 56, 30];
const hook: Bend = [6, 92, 50];
const loose: Bend = [28, 34, 16];
const slanting: Bend = [42, 5, 5];
const pointingAway: Bend = [62, 5, 5];

// How far the fingers lean towards the thumb: index, middle, ring, little finger
const together: Leans = [0, 0, 0, 0];
const apart: Leans = [14, 4, -6, -18];

/** Where the thumb's two joints and its tip are, and where its nail faces. */
const thumb = (first: Vector, second: Vector, tip: Vector, nail: Vector): Thumb => ({
  joints: [first, second, tip],
  nail: unit(nail),
});
const thumbs = {
  beside: thumb([46, 50, 14], [49, 76, 20], [46, 100, 24], [1, 0, 0.5]),
  out: thumb([48, 42, 10], [72, 62, 10], [96, 76, 8], [0.2, 1, -0.5]),
  halfOut: thumb([46, 44, 10], [66, 66, 10], [84, 88, 8], [0.2, 1, -0.5]),
  loose: thumb([44, 44, 16], [52, 66, 26], [50, 90, 34], [0.8, 0, 0.6]),
  alongIndex: thumb([48, 46, 10], [57, 76, 10], [56, 114, 8], [1, 0, 0]),
  acrossPalm: thumb([42, 42, 22], [20, 60, 30], [-8, 66, 26], [0.1, 0.2, 1]),
  overFist: thumb([46, 48, 30], [36, 66, 60], [4, 74, 66], [0, 0.3, 1]),
  overRing: thumb([40, 44, 30], [20, 62, 48], [-8, 68, 60], [0, 0.3, 1]),
  overLittle: thumb([38, 40, 24], [8, 54, 38], [-27, 62, 50], [0, 0.2, 1]),
  underOne: thumb([46, 46, 16], [26, 70, 36], [14, 104, 54], [0, 0.1, 1]),
  underTwo: thumb([42, 44, 20], [20, 62, 30], [-9, 72, 52], [0, 0.2, 1]),
  underThree: thumb([38, 40, 24], [8, 54, 32], [-30, 66, 52], [0, 0.2, 1]),
  underTips: thumb([42, 38, 22], [20, 54, 36], [-14, 56, 38], [0, -0.3, 1]),
  onMiddle: thumb([46, 46, 18], [40, 78, 26], [20, 110, 27], [0.5, 0, 1]),
  facingTips: thumb([44, 34, 30], [46, 46, 56], [42, 62, 80], [0, -1, 0.3]),
};

/** The pad of the thumb on the pad of a finger. */
function touching(finger: 0 | 1 | 2 | 3, bend: Bend, lean = 0): Thumb {
  const [x, y, z] = add(getFingertip(finger, bend, lean), [3, -15, 0]);
  return thumb([42, 34, 26], [(44 + x) / 2, y - 16, z / 2 + 20], [x, y, z], [0, -1, 0.4]);
}

/** How a hand is turned: where its fingers point and where its palm faces. x is the viewer's right, z the viewer. */
function turned(fingers: Vector, palm: Vector): Axes {
  const y = unit(fingers);
  const z = across(palm, y);
  return [cross(y, z), y, z];
}
const toViewer = turned([0, 1, 0], [0, 0, 1]);
const toSigner = turned([0, 1, 0], [0, 0, -1]);
const halfAside = turned([0, 1, 0], [0.6, 0, 0.8]);
const aside = turned([0, 1, 0], [0.85, 0, 0.5]);
const pointingAside = turned([0.95, 0.05, 0.3], [0.2, -0.25, -1]);
const hanging = turned([0.25, -0.95, 0.2], [0.3, 0, -1]);
const hangingForward = turned([0.75, -0.35, 0.6], [0.05, -0.85, -0.45]);

function hand(bends: Fingers, thumb: Thumb, axes = toViewer, leans = together): HeldHand {
  const [right, high] = axes[1];
  // However it is turned, the middle of the hand stays in its place
  return { pose: { bends, leans, thumb }, axes, at: [-38 * right, -90 * high - 45 * Math.abs(right), 0] };
}

export const moved = (held: HeldHand, by: Vector): HeldHand => ({ ...held, at: add(held.at, by) });

const little: Fingers = [fist, fist, fist, up];
const one: Fingers = [up, fist, fist, fist];
const two: Fingers = [up, up, fist, fist];
const three: Fingers = [up, up, up, fist];
const four: Fingers = [up, up, up, up];
const none: Fingers = [fist, fist, fist, fist];

const drawnByZ: Vector[] = [
  [42, 34, 0],
  [-34, 34, 0],
  [42, -34, 0],
  [-34, -34, 0],
];
const thumbUp = (forward: number) =>
  hand(none, thumbs.out, turned([0.9 - forward, 0, forward], [forward, 0, forward - 0.9]));

/** The American manual alphabet and the numbers up to ten, as a right-handed signer shows them to the viewer. */
export const handshapes: Record<string, Sign> = {
  A: hand(none, thumbs.beside),
  B: hand(four, thumbs.acrossPalm),
  C: hand([round, round, round, round], thumbs.facingTips, aside),
  D: hand([up, pinch, pinch, pinch], touching(1, pinch), turned([0, 1, 0], [0.75, 0, 0.65])),
  E: hand([claw, claw, claw, claw], thumbs.underTips),
  F: hand([pinch, up, up, up], touching(0, pinch, 24), halfAside, [24, 4, -6, -18]),
  G: hand(one, thumbs.alongIndex, pointingAside),
  H: hand(two, thumbs.overRing, pointingAside),
  I: hand(little, thumbs.overFist),
  J: [
    hand(little, thumbs.overFist),
    moved(hand(little, thumbs.overFist, turned([0.05, 0.9, 0.45], [0.6, -0.3, 0.7])), [4, -45, 0]),
    moved(hand(little, thumbs.overFist, turned([0.4, 0.8, 0.5], [0.85, -0.1, -0.5])), [35, -42, 0]),
    moved(hand(little, thumbs.overFist, turned([0.45, 0.85, 0.2], [0.4, 0, -0.9])), [60, -5, 0]),
  ],
  K: hand([up, slanting, fist, fist], thumbs.onMiddle, toViewer, [6, -3, 0, 0]),
  L: hand(one, thumbs.out),
  M: hand([draped, draped, draped, fist], thumbs.underThree),
  N: hand([draped, draped, fist, fist], thumbs.underTwo),
  O: hand([pinch, pinch, pinch, pinch], touching(0, pinch), aside),
  P: hand([up, pointingAway, fist, fist], thumbs.onMiddle, hangingForward),
  Q: hand(one, thumbs.alongIndex, hanging),
  R: hand([[6, 3, 3], [-9, 6, 6], fist, fist], thumbs.overRing, toViewer, [-7, 17, 0, 0]),
  S: hand(none, thumbs.overFist),
  T: hand(none, thumbs.underOne, toViewer, [14, -3, 0, 0]),
  U: hand(two, thumbs.overRing),
  V: hand(two, thumbs.overRing, toViewer, [12, -10, 0, 0]),
  W: hand(three, thumbs.overLittle, toViewer, [14, 0, -14, 0]),
  X: hand([hook, fist, fist, fist], thumbs.overFist, halfAside),
  Y: hand(little, thumbs.out, toViewer, [0, 0, 0, -24]),
  Z: drawnByZ.map((place) => moved(hand(one, thumbs.overFist), place)),

  '0': hand([pinch, pinch, pinch, pinch], touching(0, pinch), aside),
  '1': hand(one, thumbs.overFist, toSigner),
  '2': hand(two, thumbs.overRing, toSigner, [12, -10, 0, 0]),
  '3': moved(hand(two, thumbs.halfOut, toSigner, [10, -10, 0, 0]), [14, 0, 0]),
  '4': hand(four, thumbs.acrossPalm, toSigner, apart),
  '5': moved(hand(four, thumbs.halfOut, toSigner, apart), [14, 0, 0]),
  '6': hand([up, up, up, folded], touching(3, folded, 16), toViewer, [12, 0, -12, 16]),
  '7': hand([up, up, folded, up], touching(2, folded, 10), toViewer, [12, 4, 10, -16]),
  '8': hand([up, folded, up, up], touching(1, folded, 8), toViewer, [12, 8, -4, -16]),
  '9': hand([pinch, up, up, up], touching(0, pinch, 24), halfAside, [24, 4, -6, -18]),
  '10': [thumbUp(0.9), thumbUp(0.3), thumbUp(0.9), thumbUp(0.3), thumbUp(0.9)],
};

const pointAt = (fingers: Vector, palm: Vector, at: Vector): HeldHand => ({
  ...hand(one, thumbs.overFist, turned(fingers, palm)),
  at,
});
const flatAt = (fingers: Vector, palm: Vector, at: Vector): HeldHand => ({
  ...hand(four, thumbs.alongIndex, turned(fingers, palm)),
  at,
});
const atSigner = pointAt([0.85, 0.1, -0.45], [-0.2, -0.8, -0.5], [4, -50, 30]);
const atViewer = pointAt([0.3, 0.1, 0.95], [0.2, -1, 0], [0, -60, 0]);

const wayFromSignerToOthers: Vector[] = [
  [-22, -46, 30],
  [10, -64, 60],
  [46, -46, 30],
];

/** The finger points at somebody, and the flat hand tells whose something is. 1 is the signer, 2 the viewer. */
export const pointing: Record<string, Sign> = {
  'IX-1': atSigner,
  'IX-2': atViewer,
  'IX-3': pointAt([-0.75, 0.15, 0.6], [-0.2, -1, 0], [52, -60, 0]),
  WE: wayFromSignerToOthers.map((place) => ({ ...atSigner, at: place })),
  'POSS-1': flatAt([0.95, 0.2, -0.1], [0, 0, -1], [20, -70, 30]),
  'POSS-2': flatAt([0, 1, 0.1], [0, -0.1, 1], [10, -80, 0]),
  'POSS-3': flatAt([-0.3, 0.95, 0.1], [-0.75, -0.2, 0.6], [0, -80, 0]),
  me: atSigner,
  you: atViewer,
};

/** Between two words. */
export const relaxed = moved(
  hand([loose, loose, loose, loose], thumbs.loose, turned([0, 1, 0.25], [0.35, -0.2, 1])),
  [0, -26, 0],
);
/** Below the picture. */
export const rest = moved(relaxed, [30, -190, 0]);
