import { roundedRect } from '../drawing/geometry';
import { gradient } from '../drawing/palette';
import type { Drawn } from '../drawing/scene';

const disc = (x: number, h: number, side: 'pink' | 'orange'): Drawn[] => [
  {
    d: roundedRect(x, -h / 2, 22, h, 10),
    fill: gradient(side, [x, -h / 2], [x + 22, h / 2]),
    stroke: '#FFFFFF',
    width: 5,
  },
  { d: roundedRect(x + 4, -h / 2 + 8, 4, h - 30, 2), fill: '#FFFFFF', opacity: 0.5 },
];

/** A dumbbell lying on its side. */
export const weights: Drawn[] = [
  {
    d: roundedRect(-110, -9, 220, 18, 9),
    fill: gradient('blue', [-110, -9], [110, 9]),
    stroke: '#FFFFFF',
    width: 5,
  },
  ...disc(-92, 62, 'orange'),
  ...disc(-68, 96, 'pink'),
  ...disc(46, 96, 'pink'),
  ...disc(70, 62, 'orange'),
];
