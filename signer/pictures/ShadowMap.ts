import { frame, sharpness } from '../body/frame';

/** A round end of a shadow, in points: its place, the softness of its edge, and the fraction of light that it takes. */
export type Spot = { x: number; y: number; radius: number; softness: number; strength: number };

/** Shadows on a part of the signer. They are soft, so a resolution of one point is enough. */
export class ShadowMap {
  /** Fraction of light taken at each point, with a spare row below the last one. */
  private readonly taken = new Float32Array(frame.width * (frame.height + 2));
  /** The part of each row that has shadows, or has them beside it. */
  private readonly starts = new Int32Array(frame.height).fill(frame.width);
  private readonly ends = new Int32Array(frame.height);

  wipe(): void {
    for (let row = 0; row < frame.height; row++)
      this.taken.fill(0, row * frame.width + this.starts[row]!, row * frame.width + this.ends[row]!);
    this.starts.fill(frame.width);
    this.ends.fill(0);
  }

  /** Adds a shadow between two spots. Overlapping shadows aren't darker. */
  add(a: Spot, b: Spot): void {
    const reach = Math.max(a.radius + a.softness, b.radius + b.softness);
    const [wayX, wayY] = [b.x - a.x, b.y - a.y];
    const squaredLength = wayX * wayX + wayY * wayY || 1;
    const left = Math.max(0, Math.floor(Math.min(a.x, b.x) - reach));
    const right = Math.min(frame.width, Math.ceil(Math.max(a.x, b.x) + reach));
    const top = Math.max(0, Math.floor(Math.min(a.y, b.y) - reach));
    const bottom = Math.min(frame.height, Math.ceil(Math.max(a.y, b.y) + reach));
    for (let row = Math.max(0, top - 1); row < Math.min(frame.height, bottom + 1); row++) {
      this.starts[row] = Math.max(0, Math.min(this.starts[row]!, left - 1));
      this.ends[row] = Math.min(frame.width, Math.max(this.ends[row]!, right + 1));
    }
    for (let row = top; row < bottom; row++) {
      for (let column = left; column < right; column++) {
        const [x, y] = [column + 0.5 - a.x, row + 0.5 - a.y];
        const part = Math.min(1, Math.max(0, (x * wayX + y * wayY) / squaredLength));
        const [asideX, asideY] = [x - part * wayX, y - part * wayY];
        const distance = Math.sqrt(asideX * asideX + asideY * asideY);
        const radius = a.radius + (b.radius - a.radius) * part;
        const softness = a.softness + (b.softness - a.softness) * part;
        const inside = (radius - distance) / softness + 0.5;
        if (inside <= 0) continue;
        const strength = a.strength + (b.strength - a.strength) * part;
        const at = row * frame.width + column;
        this.taken[at] = Math.max(this.taken[at]!, strength * Math.min(1, inside));
      }
    }
  }

  /** Returns the part of a pixel row that can have shadows. */
  getPart(row: number): [start: number, end: number] {
    const at = Math.floor(row / sharpness);
    return [this.starts[at]! * sharpness, this.ends[at]! * sharpness];
  }

  /** Returns the shadow at a pixel, interpolated between four points. */
  getStrength(column: number, row: number): number {
    const [start, end] = this.getPart(row);
    if (column < start || column >= end) return 0;
    const x = (column + 0.5) / sharpness - 0.5;
    const y = (row + 0.5) / sharpness - 0.5;
    const [left, top] = [Math.floor(x), Math.floor(y)];
    const [partX, partY] = [x - left, y - top];
    const i = top * frame.width + left;
    const above = this.taken[i]! * (1 - partX) + this.taken[i + 1]! * partX;
    const below = this.taken[i + frame.width]! * (1 - partX) + this.taken[i + frame.width + 1]! * partX;
    // Above the first row is no data
    return above * (1 - partY) + below * partY || 0;
  }
}
