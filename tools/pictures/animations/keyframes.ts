import { readRows } from '../drawing/geometry';
import type { Motion, Track } from '../drawing/lottie';

/** Each frame with its value: '0 0, 18 24, 90 0'. */
export const track = readRows<Track[number]>;

/** The values one after the other, evenly over the run. */
export const through = (frames: number, ...values: number[]): Track =>
  values.map((value, i) => [Math.round((i / (values.length - 1)) * frames), value]);

/** There and back, some times over. */
export const swing = (frames: number, by: number, times: number): Track =>
  through(frames, 0, ...Array.from({ length: times }, () => [by, 0]).flat());

/** Both eyes shut for a moment. Each is a frame number. */
export function blink(...times: number[]): Record<string, Motion> {
  const height: Track = [
    [0, 1],
    ...times.flatMap(
      (at): Track => [
        [at, 1],
        [at + 3, 0.08],
        [at + 7, 1],
      ],
    ),
  ];
  return { leftEye: { height }, rightEye: { height } };
}

/** Sparkles that grow and shrink in turn. `count` of them, named as `sparkles` names them. */
export const twinkle = (frames: number, count: number): Record<string, Motion> =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i) => [
      `sparkle${i}`,
      { size: i % 2 ? through(frames, 1, 0.45, 1, 0.6, 1) : through(frames, 0.5, 1, 0.6, 1, 0.5) },
    ]),
  );
