import type { Bend, HandPose } from './handModel';
import { type Axes, add, cross, dot, length, mix, rotate, times, unit, type Vector } from './vectors';

export function mixPoses(a: HandPose, b: HandPose, part: number): HandPose {
  const number = (from: number, to: number) => from + (to - from) * part;
  const bends = a.bends.map((bend, i) => bend.map((angle, j) => number(angle, b.bends[i]![j]!)) as Bend);
  return {
    bends: bends as HandPose['bends'],
    leans: a.leans.map((lean, i) => number(lean, b.leans[i]!)) as HandPose['leans'],
    thumb: {
      joints: a.thumb.joints.map((joint, i) => mix(joint, b.thumb.joints[i]!, part)) as [
        Vector,
        Vector,
        Vector,
      ],
      nail: mix(a.thumb.nail, b.thumb.nail, part),
    },
  };
}

/** Rotates by the shortest way, as an arm does. */
export function turnTowards(a: Axes, b: Axes, part: number): Axes {
  const cosine = (dot(a[0], b[0]) + dot(a[1], b[1]) + dot(a[2], b[2]) - 1) / 2;
  const about = a.map((axis, i) => cross(axis, b[i]!)).reduce(add);
  const size = length(about);
  if (size < 1e-3) return cosine > 0 ? a : turnHalf(a, b, part);
  const angle = (Math.acos(Math.min(1, Math.max(-1, cosine))) * 180) / Math.PI;
  return a.map((axis) => rotate(axis, times(about, 1 / size), angle * part)) as Axes;
}

/** Rotates by half a turn, around the axis that both have in common. */
function turnHalf(a: Axes, b: Axes, part: number): Axes {
  const sums = a.map((axis, i) => add(axis, b[i]!));
  const about = unit(sums.toSorted((one, other) => length(other) - length(one))[0]!);
  return a.map((axis) => rotate(axis, about, 180 * part)) as Axes;
}
