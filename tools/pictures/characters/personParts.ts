import { ellipse } from '../drawing/geometry';
import { type Drawn, ink, inked, type Part } from '../drawing/scene';
import { hand, handShapes } from './hand';
import type { Arm, Face, Look } from './pose';

export const line = 5;

export const blush = '#F08A76';

export function eye(name: string, x: number, open: number, [lookX, lookY]: [number, number]): Part {
  const place = { name, x: x + lookX * 3, y: 2 + lookY * 3 };
  if (open < 0) return { ...place, of: [{ d: 'M-8 3C-6 -5 6 -5 8 3', stroke: ink, width: 5 }] };
  return {
    ...place,
    scale: [1, Math.max(open, 0.08)],
    of: [
      { d: ellipse(0, 0, 6.8, 9), fill: ink },
      { d: ellipse(2.2, -3.4, 2.6), fill: '#FFFFFF' },
    ],
  };
}

export const brow = (
  name: string,
  x: number,
  side: -1 | 1,
  [height, worry]: [number, number],
  color: string,
): Part => ({
  name,
  x,
  y: -17 - height,
  turn: side * worry,
  of: [{ d: 'M-9 2C-5 -2 5 -2 9 2', stroke: color, width: 4.5 }],
});

export const mouths: Record<NonNullable<Face['mouth']>, Drawn[]> = {
  smile: [{ d: 'M-13 -3C-8 7 8 7 13 -3', stroke: ink, width: 4.5 }],
  laugh: [
    inked(2.2, [{ d: 'M-16 -5C-6 -2 6 -2 16 -5C15 9 8 14 0 14C-8 14 -15 9 -16 -5Z', fill: '#7A2B3F' }]),
    { d: 'M-14 -4C-6 -1 6 -1 14 -4L13 1C6 3 -6 3 -13 1Z', fill: '#FFFFFF' },
    { d: 'M-8 11C-5 6 5 6 8 11C4 14 -4 14 -8 11Z', fill: '#FF8FAA' },
  ],
  flat: [{ d: 'M-9 1C-3 3 5 1 9 -2', stroke: ink, width: 4.5 }],
  sad: [{ d: 'M-11 5C-6 -3 6 -3 11 5', stroke: ink, width: 4.5 }],
  small: [{ d: ellipse(0, 3, 6, 8), fill: '#7A2B3F', stroke: ink, width: 3 }],
};

export function leg({ trousers: [color, shade] }: Look): Drawn[] {
  return [
    inked(line, [
      { d: 'M-12 176L14 176C16 184 34 186 36 198C37 203 35 204 32 204L-12 204Z', fill: '#FFCC66' },
    ]),
    { d: 'M-12 201L35 201', stroke: '#FFFFFF', width: 6 },
    inked(line, [{ d: 'M-23 0L23 0C28 56 26 120 25 180L-19 180C-20 120 -26 60 -23 0Z', fill: color }]),
    { d: 'M6 40C14 90 12 140 10 180L25 180C26 120 28 70 24 20Z', fill: shade },
    { d: 'M-19 168L25 168', stroke: shade, width: 4 },
  ];
}

export function arm(side: 'left' | 'right', x: number, mirror: -1 | 1, who: Look, held: Arm): Part {
  const { shoulder = 9, elbow = 4, wrist = 0, hand: shape, fromBack = !shape, holds = [] } = held;
  const [top] = who.top;
  const forearm = (of: Drawn[]): Part => ({ name: `${side}Forearm`, y: 56, turn: -elbow, of });
  return {
    name: `${side}Arm`,
    x,
    y: 32,
    scale: [mirror, 1],
    of: [
      {
        turn: -shoulder,
        of: [
          inked(line, [
            { d: 'M0 0L0 56', stroke: top, width: 29 },
            forearm([{ d: 'M0 0L0 46', stroke: top, width: 27 }]),
          ]),
          // Hides the line where the sleeve meets the trunk.
          { d: 'M-2 -6L0 8', stroke: top, width: 31 },
          forearm([
            {
              name: `${side}Hand`,
              y: 56,
              turn: 180 - wrist,
              scale: [fromBack ? 1 : -1, 1],
              of: [
                ...(holds.length ? [{ y: -26, of: holds }] : []),
                hand(shape ?? handShapes.flat, who.skin[0]),
              ],
            },
            inked(line, [{ d: 'M-9 53L9 53', stroke: top, width: 11 }]),
          ]),
        ],
      },
    ],
  };
}
