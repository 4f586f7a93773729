/** x points to the viewer's right, y up, z to the viewer. */
export type Vector = [x: number, y: number, z: number];
/** A rotation: the directions of a hand's own x, y and z axes. */
export type Axes = [x: Vector, y: Vector, z: Vector];

export const add = (a: Vector, b: Vector): Vector => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const subtract = (a: Vector, b: Vector): Vector => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
export const times = (a: Vector, by: number): Vector => [a[0] * by, a[1] * by, a[2] * by];
export const dot = (a: Vector, b: Vector): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const length = (a: Vector): number => Math.hypot(...a);
export const unit = (a: Vector): Vector => times(a, 1 / (length(a) || 1));
export const mix = (a: Vector, b: Vector, part: number): Vector => add(times(a, 1 - part), times(b, part));
export const cross = (a: Vector, b: Vector): Vector => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];

/** Returns the part of a vector that is perpendicular to a direction, as a unit vector. */
export const across = (a: Vector, direction: Vector): Vector =>
  unit(subtract(a, times(direction, dot(a, direction))));

/** Converts hand coordinates to directions in space. Written out, because it is called most often. */
export const place = ([x, y, z]: Axes, [a, b, c]: Vector): Vector => [
  x[0] * a + y[0] * b + z[0] * c,
  x[1] * a + y[1] * b + z[1] * c,
  x[2] * a + y[2] * b + z[2] * c,
];

/** Rotates a vector around an axis by degrees, following the right-hand rule. */
export function rotate(a: Vector, about: Vector, degrees: number): Vector {
  const angle = (degrees * Math.PI) / 180;
  const along = times(about, dot(a, about) * (1 - Math.cos(angle)));
  return add(add(times(a, Math.cos(angle)), times(cross(about, a), Math.sin(angle))), along);
}
