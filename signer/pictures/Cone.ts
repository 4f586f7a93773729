import type { Piece } from '../body/handModel';

/**
 * A cone with round ends, seen along z. `look` casts a ray through a pixel and returns the depth at which it hits the cone, or
 * -Infinity, and stores the surface normal (not normalized). It runs for each pixel of each frame, so it allocates nothing.
 */
export class Cone {
  facesX = 0;
  facesY = 0;
  facesZ = 0;

  private readonly ax: number;
  private readonly ay: number;
  private readonly az: number;
  private readonly bx: number;
  private readonly by: number;
  private readonly bz: number;
  private readonly ra: number;
  private readonly rb: number;
  private readonly taper: number;
  private readonly squaredLength: number;
  private readonly side: number;
  private readonly steepness: number;

  constructor({ from, to, fromRadius, toRadius }: Piece) {
    [this.ax, this.ay, this.az] = from;
    [this.bx, this.by, this.bz] = [to[0] - from[0], to[1] - from[1], to[2] - from[2]];
    [this.ra, this.rb, this.taper] = [fromRadius, toRadius, fromRadius - toRadius];
    this.squaredLength = this.bx * this.bx + this.by * this.by + this.bz * this.bz;
    this.side = this.squaredLength - this.taper * this.taper;
    this.steepness = this.side - this.bz * this.bz;
  }

  look(x: number, y: number): number {
    const { az, bx, by, bz, ra, rb, taper, side, steepness } = this;
    const fromAX = x - this.ax;
    const fromAY = y - this.ay;
    const squared = fromAX * fromAX + fromAY * fromAY;
    if (steepness > 1e-3) {
      const m1 = bx * fromAX + by * fromAY - bz * az;
      const k1 = side * az + m1 * bz - bz * taper * ra;
      const k0 = side * (squared + az * az) - m1 * m1 + m1 * taper * ra * 2 - this.squaredLength * ra * ra;
      const h = k1 * k1 - k0 * steepness;
      if (h < 0) return Number.NEGATIVE_INFINITY;
      const nearness = (Math.sqrt(h) + k1) / steepness;
      const part = m1 - ra * taper + nearness * bz;
      if (part > 0 && part < side) {
        this.facesX = side * fromAX - bx * part;
        this.facesY = side * fromAY - by * part;
        this.facesZ = side * (nearness - az) - bz * part;
        return nearness;
      }
    }
    const fromBX = fromAX - bx;
    const fromBY = fromAY - by;
    const a = ra * ra - squared;
    const b = rb * rb - fromBX * fromBX - fromBY * fromBY;
    const nearnessOfA = a > 0 ? az + Math.sqrt(a) : Number.NEGATIVE_INFINITY;
    const nearnessOfB = b > 0 ? az + bz + Math.sqrt(b) : Number.NEGATIVE_INFINITY;
    if (nearnessOfA > nearnessOfB) {
      this.facesX = fromAX;
      this.facesY = fromAY;
      this.facesZ = nearnessOfA - az;
      return nearnessOfA;
    }
    this.facesX = fromBX;
    this.facesY = fromBY;
    this.facesZ = nearnessOfB - az - bz;
    return nearnessOfB;
  }
}
