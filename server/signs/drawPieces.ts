import type { Limb, Piece } from './handModel';
import { cross, subtract, unit } from './vectors';

export type Rgb = [red: number, green: number, blue: number];
export type Colors = { skin: Rgb; skinShade: Rgb; nail: Rgb; sleeve: Rgb; sleeveShade: Rgb; ink: Rgb };

const limbNumbers: Record<Limb, number> = {
  index: 1,
  middle: 2,
  ring: 3,
  little: 4,
  thumb: 5,
  palm: 6,
  sleeve: 7,
};
const { palm, sleeve } = limbNumbers;
const tones = { none: 0, skin: 1, palm: 2, nail: 3, sleeve: 4, ink: 5 };

/** Each way, so many points are looked at for one point of the picture. That makes edges smooth. */
const fineness = 2;
const lightComesFrom = unit([-0.35, 0.6, 0.72]);

const params = {
  outlinePoints: 1.5,
  seamPoints: 1.05,
  /**
   * How far one thing must lie before another, in millimetres, for a line between them: within a finger, between a
   * finger and the palm, within the palm.
   */
  stepMm: [5, 8, 15],
};
const outline = getDisc(params.outlinePoints * fineness);
const seam = getDisc(params.seamPoints * fineness);

/**
 * Draws round pieces as a cartoon: plain colours, a shade, and lines around everything that stands out. What is in
 * front hides what is behind, so every bend of a finger looks right by itself.
 */
export class PiecePainter {
  private readonly wide: number;
  private readonly high: number;
  private readonly depth: Float32Array;
  private readonly limb: Uint8Array;
  private readonly tone: Uint8Array;
  private readonly light: Float32Array;
  private left = 0;
  private right = 0;
  private top = 0;
  private bottom = 0;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.wide = width * fineness;
    this.high = height * fineness;
    const count = this.wide * this.high;
    this.depth = new Float32Array(count).fill(Number.NEGATIVE_INFINITY);
    this.limb = new Uint8Array(count);
    this.tone = new Uint8Array(count);
    this.light = new Float32Array(count);
  }

  /** Paints onto a picture, around one of its points. `scale` is the points for each millimetre. */
  paint(
    picture: Uint8ClampedArray,
    pieces: Piece[],
    at: { x: number; y: number },
    scale: number,
    colors: Colors,
  ): void {
    this.wipe();
    // What is in front comes first, so that little is painted in vain
    const nearness = ({ from, to, fromRadius, toRadius }: Piece) =>
      Math.max(from[2] + fromRadius, to[2] + toRadius);
    for (const piece of pieces.toSorted((a, b) => nearness(b) - nearness(a)))
      this.addPiece(piece, at.x * fineness, at.y * fineness, scale * fineness);
    this.addLines();
    this.colorIn(picture, colors);
  }

  private wipe(): void {
    for (let row = this.top; row < this.bottom; row++) {
      const [from, to] = [row * this.wide + this.left, row * this.wide + this.right];
      this.depth.fill(Number.NEGATIVE_INFINITY, from, to);
      this.limb.fill(0, from, to);
      this.tone.fill(tones.none, from, to);
    }
    [this.left, this.right, this.top, this.bottom] = [this.wide, 0, this.high, 0];
  }

  private addPiece(piece: Piece, atX: number, atY: number, scale: number): void {
    const { from: a, to: b, fromRadius: ra, toRadius: rb, nail } = piece;
    const limb = limbNumbers[piece.limb];
    const tone = limb === sleeve ? tones.sleeve : limb === palm ? tones.palm : tones.skin;
    const nailSide = nail ? unit(cross(nail, subtract(b, a))) : a;
    const left = Math.floor(atX + Math.min(a[0] - ra, b[0] - rb) * scale);
    const right = Math.ceil(atX + Math.max(a[0] + ra, b[0] + rb) * scale);
    const top = Math.floor(atY - Math.max(a[1] + ra, b[1] + rb) * scale);
    const bottom = Math.ceil(atY - Math.min(a[1] - ra, b[1] - rb) * scale);
    this.makeRoom(left, right, top, bottom);

    // Where a ray that comes straight from the viewer first meets a cone with round ends
    const [bx, by, bz] = [b[0] - a[0], b[1] - a[1], b[2] - a[2]];
    const taper = ra - rb;
    const squaredLength = bx * bx + by * by + bz * bz;
    const side = squaredLength - taper * taper;
    const steepness = side - bz * bz;
    const nearest = Math.max(a[2] + ra, b[2] + rb);
    for (let row = Math.max(0, top); row < Math.min(this.high, bottom); row++) {
      const y = (atY - row - 0.5) / scale;
      const ay = y - a[1];
      for (let column = Math.max(0, left); column < Math.min(this.wide, right); column++) {
        const i = row * this.wide + column;
        if (this.depth[i]! >= nearest) continue;
        const x = (column + 0.5 - atX) / scale;
        const ax = x - a[0];
        let z = Number.NEGATIVE_INFINITY;
        let nx = 0;
        let ny = 0;
        let nz = 0;
        let isOnSide = false;
        if (steepness > 1e-3) {
          const m1 = bx * ax + by * ay - bz * a[2];
          const m5 = ax * ax + ay * ay + a[2] * a[2];
          const k1 = side * a[2] + m1 * bz - bz * taper * ra;
          const k0 = side * m5 - m1 * m1 + m1 * taper * ra * 2 - squaredLength * ra * ra;
          const h = k1 * k1 - k0 * steepness;
          if (h < 0) continue;
          const t = (-Math.sqrt(h) - k1) / steepness;
          const p = m1 - ra * taper - t * bz;
          if (p > 0 && p < side) {
            z = -t;
            nx = side * ax - bx * p;
            ny = side * ay - by * p;
            nz = side * (z - a[2]) - bz * p;
            isOnSide = true;
          }
        }
        if (!isOnSide) {
          const cx = x - b[0];
          const cy = y - b[1];
          const ha = ra * ra - ax * ax - ay * ay;
          const hb = rb * rb - cx * cx - cy * cy;
          const za = ha > 0 ? a[2] + Math.sqrt(ha) : z;
          const zb = hb > 0 ? b[2] + Math.sqrt(hb) : z;
          const isNearA = za > zb;
          z = isNearA ? za : zb;
          nx = isNearA ? ax : cx;
          ny = isNearA ? ay : cy;
          nz = z - (isNearA ? a[2] : b[2]);
        }
        if (!(z > this.depth[i]!)) continue;
        const size = Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
        this.depth[i] = z;
        this.limb[i] = limb;
        this.light[i] = (nx * lightComesFrom[0] + ny * lightComesFrom[1] + nz * lightComesFrom[2]) / size;
        this.tone[i] = tone;
        if (!nail || nx * nail[0] + ny * nail[1] + nz * nail[2] < 0) continue;
        // A nail is an oval on the back of the last bone
        const along = (ax * bx + ay * by + (z - a[2]) * bz) / squaredLength;
        const aside = (nx * nailSide[0] + ny * nailSide[1] + nz * nailSide[2]) / size;
        if (((along - 0.86) / 0.4) ** 2 + (aside / 0.66) ** 2 < 1) this.tone[i] = tones.nail;
      }
    }
  }

  /** Keeps the part of the picture that is painted on, with room for the lines around it. */
  private makeRoom(left: number, right: number, top: number, bottom: number): void {
    const margin = 2 * fineness;
    this.left = Math.max(0, Math.min(this.left, left - margin));
    this.right = Math.min(this.wide, Math.max(this.right, right + margin));
    this.top = Math.max(0, Math.min(this.top, top - margin));
    this.bottom = Math.min(this.high, Math.max(this.bottom, bottom + margin));
  }

  private addLines(): void {
    for (let row = this.top; row < this.bottom - 1; row++) {
      for (let column = this.left; column < this.right - 1; column++) {
        const i = row * this.wide + column;
        if (!this.limb[i] && !this.limb[i + 1] && !this.limb[i + this.wide]) continue;
        const pen = this.getPen(i, i + 1) ?? this.getPen(i, i + this.wide);
        if (pen) this.dot(row, column, pen);
      }
    }
  }

  /** The line between two neighbours, if there is one. */
  private getPen(i: number, next: number): Disc | null {
    const [a, b] = [this.limb[i]!, this.limb[next]!];
    if (!a !== !b) return outline;
    if (a !== b && ((a < palm && b < palm) || a === sleeve || b === sleeve)) return seam;
    const palms = Number(a === palm) + Number(b === palm);
    return Math.abs(this.depth[i]! - this.depth[next]!) > params.stepMm[palms]! ? seam : null;
  }

  private dot(row: number, column: number, pen: Disc): void {
    for (const [down, width] of pen) {
      const y = row + down;
      if (y < 0 || y >= this.high) continue;
      const start = y * this.wide;
      this.tone.fill(
        tones.ink,
        start + Math.max(0, column - width),
        start + Math.min(this.wide, column + width + 1),
      );
    }
  }

  private colorIn(picture: Uint8ClampedArray, colors: Colors): void {
    const paints: [bright: Rgb, dark: Rgb][] = [];
    paints[tones.skin] = [colors.skin, colors.skinShade];
    // Not shaded, so that the bones it is made of don't show
    paints[tones.palm] = [colors.skin, colors.skin];
    paints[tones.nail] = [colors.nail, colors.nail];
    paints[tones.sleeve] = [colors.sleeve, colors.sleeveShade];
    paints[tones.ink] = [colors.ink, colors.ink];
    const parts = fineness * fineness;
    for (let row = Math.floor(this.top / fineness); row < this.bottom / fineness; row++) {
      for (let column = Math.floor(this.left / fineness); column < this.right / fineness; column++) {
        const first = row * fineness * this.wide + column * fineness;
        let red = 0;
        let green = 0;
        let blue = 0;
        let count = 0;
        for (let part = 0; part < parts; part++) {
          const i = first + Math.floor(part / fineness) * this.wide + (part % fineness);
          const paint = paints[this.tone[i]!];
          if (!paint) continue;
          const bright = paint[0];
          const dark = paint[1];
          const shade = Math.min(1, Math.max(0, (0.52 - this.light[i]!) * 3));
          red += bright[0] + (dark[0] - bright[0]) * shade;
          green += bright[1] + (dark[1] - bright[1]) * shade;
          blue += bright[2] + (dark[2] - bright[2]) * shade;
          count++;
        }
        if (!count) continue;
        const at = (row * this.width + column) * 4;
        const rest = parts - count;
        picture[at] = (red + picture[at]! * rest) / parts;
        picture[at + 1] = (green + picture[at + 1]! * rest) / parts;
        picture[at + 2] = (blue + picture[at + 2]! * rest) / parts;
      }
    }
  }
}

/** A round pen, row by row: how far down, and how far to both sides. */
type Disc = [down: number, width: number][];

function getDisc(radius: number): Disc {
  const rows: Disc = [];
  for (let down = -Math.floor(radius); down <= radius; down++) {
    rows.push([down, Math.floor(Math.sqrt(radius * radius - down * down))]);
  }
  return rows;
}
