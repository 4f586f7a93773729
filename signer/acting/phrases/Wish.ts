import { readDirection } from '../../body/directions';
import { type Held, mirrored } from '../../body/held';
import type { Vector } from '../../body/vectors';
import type { Side } from '../../lexicon/readSigns';
import type { Way } from '../motions';

/** What the phrases of one hand ask for. Everything is written for a right hand; a left one is its mirror image. */
export type Wish = Way & {
  times: number;
  /** How much longer than usual it takes. */
  slowness: number;
  hold: number;
  /** The hand taps on something, and moves away from it in this direction. */
  taps?: Vector;
  /** The hand touches or is near something that faces this way. */
  touches?: Vector;
};

/** Who reads the phrases: a hand that is somewhere, beside another one. */
export type Reader = {
  /** Phrases that nobody understands are told here and passed over. */
  faults: string[];
  from: Held;
  side: Side;
  /** The other hand, as it is seen from here. */
  other: Held | null;
  /** Whether left and right are those of the signer, or those of a hand whose mirror image moves too. */
  isMirrored: boolean;
  /** Towards whom a sign is directed that can be directed. */
  receiver?: Vector;
};

/** In millimetres. */
export const amounts = {
  normal: 110,
  near: 35,
  before: 100,
  circle: 66,
  /** In the air, a smaller one would look like a shaking hand. */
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

/** A direction as the right hand sees it. */
export function readWay(text: string, { side, isMirrored, receiver }: Reader): Vector | null {
  const direction = readDirection(
    text,
    receiver && isMirrored && side === 'left' ? mirrored(receiver) : receiver,
  );
  return direction && side === 'left' && !isMirrored ? mirrored(direction) : direction;
}
