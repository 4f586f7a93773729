import { readDirection } from '../../body/directions';
import { type Held, mirrored } from '../../body/held';
import type { Vector } from '../../body/vectors';
import type { Side } from '../../lexicon/readSigns';
import type { Way } from '../motions';

/**
 * The target and movement that the phrases of one hand describe. Everything is written for a right hand and mirrored for a
 * left one.
 */
export type Wish = Way & {
  times: number;
  /** Factor on the duration. */
  slowness: number;
  hold: number;
  /** Direction in which the hand leaves the place on which it taps. */
  taps?: Vector;
  /** Normal of the surface that the hand touches or is near to. */
  touches?: Vector;
};

/** What is known while the phrases of a hand are read. */
export type Reader = {
  /** Collects the phrases that are not understood. They are skipped. */
  faults: string[];
  from: Held;
  side: Side;
  /** The other hand, in its own coordinates. */
  other: Held | null;
  /** Whether both hands mirror each other, so that left and right are swapped for the left hand. */
  isMirrored: boolean;
  /** Direction of the person to whom the sign is directed. */
  receiver?: Vector;
};

/** Default and least distances, in millimetres. */
export const amounts = {
  normal: 110,
  near: 35,
  before: 100,
  circle: 66,
  /** A smaller circle in the air would look like a shaking hand. */
  leastCircle: 42,
  leastTouchingCircle: 20,
  tap: 60,
  shake: 55,
  leastShake: 30,
  over: 60,
  approach: 75,
  body: 130,
  farAside: -100,
};

/** Returns a direction, mirrored for the left hand. */
export function readWay(text: string, { side, isMirrored, receiver }: Reader): Vector | null {
  const direction = readDirection(
    text,
    receiver && isMirrored && side === 'left' ? mirrored(receiver) : receiver,
  );
  return direction && side === 'left' && !isMirrored ? mirrored(direction) : direction;
}
