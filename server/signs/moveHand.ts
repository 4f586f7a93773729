import type { Bend, HandPose } from './handModel';
import type { HeldHand } from './handshapes';
import { type Axes, add, cross, dot, length, mix, times, turn, type Vector } from './vectors';

/** The hand goes to a place in `move` seconds and stays there for `hold` seconds. It starts at the first place. */
export type Stop = { hand: HeldHand; move: number; hold: number };

/** How far before and after a moment the hand's way is looked at, so that it starts, turns and stops softly. */
const softness = 0.05;

export function getSeconds(stops: Stop[]): number {
  return stops.reduce((sum, { move, hold }, i) => sum + (i ? move : 0) + hold, 0);
}

/** While the hand stands still, this gives the same object. */
export function getHandAt(stops: Stop[], time: number): HeldHand {
  const [before, now, after] = [-softness, 0, softness].map((by) => getHandOnStraightWay(stops, time + by));
  return before === after ? now! : mixHands(mixHands(before!, after!, 0.5), now!, 1 / 3);
}

function getHandOnStraightWay(stops: Stop[], time: number): HeldHand {
  let leaves = 0;
  for (const [i, { hand, move, hold }] of stops.entries()) {
    const arrives = leaves + (i ? move : 0);
    if (time < arrives && i) return mixHands(stops[i - 1]!.hand, hand, 1 - (arrives - time) / move);
    leaves = arrives + hold;
    if (time <= leaves) return hand;
  }
  return stops.at(-1)!.hand;
}

/** What lies between two hands: 0 is the first, 1 the second. */
function mixHands(a: HeldHand, b: HeldHand, part: number): HeldHand {
  if (part <= 0 || a === b) return a;
  if (part >= 1) return b;
  const number = (from: number, to: number) => from + (to - from) * part;
  const bends = a.pose.bends.map(
    (bend, i) => bend.map((angle, j) => number(angle, b.pose.bends[i]![j]!)) as Bend,
  );
  return {
    pose: {
      bends: bends as HandPose['bends'],
      leans: a.pose.leans.map((lean, i) => number(lean, b.pose.leans[i]!)) as HandPose['leans'],
      thumb: {
        joints: a.pose.thumb.joints.map((joint, i) => mix(joint, b.pose.thumb.joints[i]!, part)) as [
          Vector,
          Vector,
          Vector,
        ],
        nail: mix(a.pose.thumb.nail, b.pose.thumb.nail, part),
      },
    },
    axes: turnTowards(a.axes, b.axes, part),
    at: mix(a.at, b.at, part),
  };
}

/** Turns the shortest way, as an arm does. */
function turnTowards(a: Axes, b: Axes, part: number): Axes {
  const cosine = (dot(a[0], b[0]) + dot(a[1], b[1]) + dot(a[2], b[2]) - 1) / 2;
  const about = a.map((axis, i) => cross(axis, b[i]!)).reduce(add);
  const size = length(about);
  if (size < 1e-6) return part < 0.5 ? a : b;
  const angle = (Math.acos(Math.min(1, Math.max(-1, cosine))) * 180) / Math.PI;
  return a.map((axis) => turn(axis, times(about, 1 / size), angle * part)) as Axes;
}
