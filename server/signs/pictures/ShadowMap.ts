import { frame, sharpness } from '../body/frame';

/** A round end of a shadow, in points: where it lies, how soft its edge is, and how much of the light it takes. */
export type Spot = { x: number; y: number; radius: number; softness: number; strength: number };

/** The shadows that lie on a part of the signer. They are soft, so a few pixels share a point. */
export class ShadowMap {
  /** How much of the light is taken at each point. The last row has one below it, too. */
  private readonly taken = new Float32Array(frame.width * (frame.height + 2));
  left = frame.width;
  right = 0;
  top = frame.height;
  bottom = 0;

  wipe(): void {
    for (let row = this.top; row < this.bottom; row++)
      this.taken.fill(0, row * frame.width + this.left, row * frame.width + this.right);
    [this.left, this.right, this.top, this.bottom] = [frame.width, 0, frame.height, 0];
  }

  /** Adds what lies between two spots. Shadows that overlap are no darker. */
  add(a: Spot, b: Spot): void {
    const reach = Math.max(a.radius + a.softness, b.radius + b.softness);
    const [wayX, wayY] = [b.x - a.x, b.y - a.y];
    const squaredLength = wayX * wayX + wayY * wayY || 1;
    const left = Math.max(0, Math.floor(Math.min(a.x, b.x) - reach));
    const right = Math.min(frame.width, Math.ceil(Math.max(a.x, b.x) + reach));
    const top = Math.max(0, Math.floor(Math.min(a.y, b.y) - reach));
    const bottom = Math.min(frame.height, Math.ceil(Math.max(a.y, b.y) + reach));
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
    this.left = Math.min(this.left, left);
    this.right = Math.max(this.right, right);
    this.top = Math.min(this.top, top);
    this.bottom = Math.max(this.bottom, bottom);
  }

  /** What a pixel has of the shadow of the four points around it. */
  getStrength(column: number, row: number): number {
    const [x, y] = [(column + 0.5) / sharpness - 0.5, (row + 0.5) / sharpness - 0.5];
    const [left, top] = [Math.floor(x), Math.floor(y)];
    const [partX, partY] = [x - left, y - top];
    const i = top * frame.width + left;
    const above = this.taken[i]! * (1 - partX) + this.taken[i + 1]! * partX;
    const below = this.taken[i + frame.width]! * (1 - partX) + this.taken[i + frame.width + 1]! * partX;
    return above * (1 - partY) + below * partY || 0;
  }
}
