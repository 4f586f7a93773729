import { clamp } from '@/components/generic/clamp';

export type TailSide = 'bottom' | 'left';

/** All in pixels. The tail lies outside the body. */
interface BubblePathArgs {
  bodyW: number;
  bodyH: number;
  /** Corner radius. */
  r: number;
  /** Width of the tail where it meets the body. */
  tailW: number;
  tailLen: number;
  tailSide: TailSide;
  /** Center of the tail along the edge. Defaults to the middle of the edge. */
  tailX?: number;
  tailY?: number;
}

/** How far the tail's curve swings, relative to the tail's width. */
const WIDE_SWING = 0.42;
const NARROW_SWING = 0.35;

/** Returns the position of the tail, kept on the straight part of its edge. */
function placeTail(wanted: number, edge: number, r: number, tailW: number): number {
  const first = r + tailW / 2;
  const last = edge - r - tailW / 2;
  return first > last ? edge / 2 : clamp(wanted, first, last);
}

/** Returns the SVG path of a rounded box with a curved tail. */
export function buildSpeechBubblePath(args: BubblePathArgs): string {
  const { bodyW, bodyH, r, tailW, tailLen, tailSide, tailX, tailY } = args;
  const left = tailSide === 'bottom' ? 0 : tailLen;
  const right = left + bodyW;
  const path: (string | number)[] = ['M', left + r, 0, 'H', right - r, 'Q', right, 0, right, r];
  path.push('V', bodyH - r, 'Q', right, bodyH, right - r, bodyH);
  if (tailSide === 'bottom') {
    const x = placeTail(tailX ?? bodyW / 2, bodyW, r, tailW);
    const [along, outwards] = [tailW * WIDE_SWING, tailW * NARROW_SWING];
    path.push('H', x + tailW / 2, 'Q', x + along, bodyH + outwards, x, bodyH + tailLen);
    path.push('Q', x - along, bodyH + outwards, x - tailW / 2, bodyH);
  }
  path.push('H', left + r, 'Q', left, bodyH, left, bodyH - r);
  if (tailSide !== 'bottom') {
    const y = placeTail(tailY ?? bodyH / 2, bodyH, r, tailW);
    const [outwards, along] = [tailW * WIDE_SWING, tailW * NARROW_SWING];
    path.push('V', y + tailW / 2, 'Q', left - outwards, y + along, 0, y);
    path.push('Q', left - outwards, y - along, left, y - tailW / 2);
  }
  path.push('V', r, 'Q', left, 0, left + r, 0, 'Z');
  return path.join(' ');
}
