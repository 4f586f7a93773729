import { moved, union, without } from '../drawing/combine';
import { ellipse, type Path, polygon, roundedRect, tube } from '../drawing/geometry';
import { bar, cloud, heart, openHand } from './figures';
import type { Figure, Sticker } from './sticker';
import { hands, houseTree, topicPictures } from './topicPictures';

type Fill = Figure['fill'];
const outside = (d: Path, fill: Fill, rimWidth?: number): Figure => ({ d, fill, rim: 'outside', rimWidth });
const white = (d: Path): Figure => ({ d, fill: 'white', rim: 'none' });
const canvas = (w: number, h: number, ...of: Sticker['of']): Sticker => ({ w, h, of });

/** From the upper left to the lower right of a picture about 70 units large. */
const pink: Fill = ['pink', [8, 6], [62, 66]];
const orange: Fill = ['orange', [4, 20], [66, 44]];
const blue: Fill = ['blue', [8, 6], [62, 66]];
const green: Fill = ['green', [8, 6], [62, 66]];

const car = (fill: Fill) =>
  canvas(
    80,
    71,
    outside(
      without(
        union(
          'M16 30L21 10C22 5 25 3 30 3L50 3C55 3 58 5 59 10L64 30Z',
          roundedRect(3, 27, 74, 32, 11),
          roundedRect(8, 48, 14, 20, 6),
          roundedRect(58, 48, 14, 20, 6),
        ),
        polygon('28 10, 52 10, 56 27, 24 27', 3),
        ellipse(17, 42, 4.6),
        ellipse(63, 42, 4.6),
      ),
      fill,
    ),
  );

const waving = (fill: Fill) =>
  canvas(
    77,
    73,
    outside(moved(openHand, { x: 32, y: 66, turn: 8, scale: 1.04 }), fill),
    white(tube('62 2, 70 8, 74 17', 3.4)),
    white(tube('58 9, 64 13, 67 20', 3.4)),
    white(tube('2 52, 5 62, 12 69', 3.4)),
    white(tube('10 49, 12 57, 18 63', 3.4)),
  );

const heartHouse = (fill: Fill) =>
  canvas(
    68,
    71,
    outside(
      without(
        union(
          polygon('34 3, 65 32, 58 37, 58 68, 10 68, 10 37, 3 32', [6, 4, 2, 6, 6, 2, 4]),
          roundedRect(47, 7, 9, 20, 2.5),
        ),
        moved(heart, { x: 34, y: 30, scale: 0.42 }),
        roundedRect(27, 46, 14, 40, 7),
      ),
      fill,
    ),
  );

const suitcase = canvas(
  78,
  71,
  outside(
    without(
      union(
        roundedRect(3, 19, 72, 49, 11),
        without(roundedRect(24, 3, 30, 30, 9), roundedRect(31, 10, 16, 30, 4)),
      ),
      bar(3, 42, 31, 42, 2.4),
      bar(47, 42, 75, 42, 2.4),
    ),
    green,
  ),
  white(roundedRect(34, 38, 10, 9, 3)),
);

const gear = (x: number, y: number): Path[] =>
  Array.from({ length: 5 }, (_, i) => {
    const angle = (i / 5) * 2 * Math.PI - Math.PI / 2;
    return ellipse(x + 19 * Math.cos(angle), y + 19 * Math.sin(angle), 7.4);
  });

const scalloped = (): Path => {
  const lobes: Path[] = [];
  for (const along of [11, 27.3, 43.7, 60]) {
    lobes.push(ellipse(along, 11, 9), ellipse(along, 60, 9), ellipse(11, along, 9), ellipse(60, along, 9));
  }
  return without(union(roundedRect(9, 9, 53, 53, 4), ...lobes), roundedRect(20, 20, 31, 31, 5));
};

const plate = (x: number, y: number, h: number) =>
  moved(roundedRect(-5, -h / 2, 10, h, 4), { x, y, turn: -45 });

/** Pictures of collections and course modules, by the icon name that these carry. */
export const collectionPictures: Record<string, Sticker> = {
  Alert: topicPictures.Emergency,
  Apple: canvas(
    71,
    71,
    outside(
      'M35 22C28 15 4 14 4 40C4 56 16 70 27 69C31 69 32 67 35.5 67C39 67 40 69 44 69C55 70 67 56 67 40C67 14 43 15 35 22Z',
      ['pink', [56, 64], [14, 14]],
    ),
    outside(tube('35 24, 34 16, 37 6', 4.4), '#7F5A13', 2),
    outside('M39 16C40 7 48 3 58 4C58 13 49 18 39 16Z', '#43BB96', 2),
    { line: 'M12 40C12 33 15 28 20 26' },
  ),
  Bag: canvas(
    57,
    71,
    outside(
      union(
        without('M12 28C12 10 18 3 28.5 3C39 3 45 10 45 28L38 28C38 14 35 10 28.5 10C22 10 19 14 19 28Z'),
        'M8 23L49 23C52 23 53.6 25 53.8 28L54 60C54 65 51 68 46 68L11 68C6 68 3 65 3 60L3.2 28C3.4 25 5 23 8 23Z',
      ),
      orange,
    ),
    { line: 'M46 47C46 54 43 59 37 60' },
  ),
  Ball: topicPictures.Sports,
  Basket: canvas(
    80,
    71,
    outside(
      union(
        'M6 36L74 36C76.6 36 77.6 38 77 41L71 62C70 66 67 68 63 68L17 68C13 68 10 66 9 62L3 41C2.4 38 3.4 36 6 36Z',
        tube('14 40, 22 14, 40 5, 58 14, 66 40', 7),
        tube('40 38, 28 27, 12 25, 5 32', 6),
      ),
      ['orange', [8, 4], [66, 68]],
    ),
    white(ellipse(40, 40, 2.4)),
    { line: 'M24 46L27 59M40 46L40 59M56 46L53 59', width: 2.6 },
  ),
  Bear: topicPictures.Animals,
  BlueCar: car(blue),
  BlueHands: hands(['blue', [8, 4], [44, 52]], ['orange', [16, 50], [58, 30]], 'outside'),
  Box: canvas(
    71,
    73,
    outside(
      without(
        polygon('35.5 4, 67 20, 67 54, 35.5 69, 4 54, 4 20', 5),
        bar(19, 12, 51, 28, 2.6),
        bar(51, 28, 51, 42, 2.6),
      ),
      ['orange', [10, 6], [60, 66]],
      4,
    ),
    { line: 'M6 21L35.5 36L65 21M35.5 36L35.5 67', width: 2.6 },
  ),
  Camera: canvas(
    88,
    71,
    outside(
      without(
        union(
          roundedRect(3, 16, 82, 52, 12),
          'M26 20L31 6C32 4 33 3 35 3L53 3C55 3 56 4 57 6L62 20Z',
          roundedRect(9, 9, 12, 14, 4),
        ),
        ellipse(74, 28, 4.1),
      ),
      ['green', [6, 10], [80, 64]],
    ),
    white(ellipse(44, 41, 19.5)),
    { d: moved(heart, { x: 44, y: 42, scale: 0.56 }), fill: ['green', [32, 30], [56, 54]], rim: 'none' },
  ),
  Chemistry: canvas(
    52,
    74,
    outside(
      without(
        'M17 27L35 27C37 27 38 28.4 38 30C38 31.6 37 33 35.5 33L35.5 41L48 62C50 67 48 71 43 71L9 71C4 71 2 67 4 62L16.5 41L16.5 33C15 33 14 31.6 14 30C14 28.4 15 27 17 27Z',
        'M22 33L30 33L30 43L34.5 51L17.5 51L22 43Z',
      ),
      ['orange', [4, 60], [46, 50]],
    ),
    outside(ellipse(22, 8, 5), ['pink', [18, 4], [26, 12]], 2),
    outside(ellipse(33, 18, 4), ['green', [30, 14], [36, 22]], 2),
    outside(ellipse(26, 42, 3.2), ['blue', [23, 39], [29, 45]], 2),
  ),
  Chores: canvas(
    69,
    68,
    outside(moved(roundedRect(-30, -10, 60, 20, 10), { x: 34, y: 52, turn: -15 }), green),
    outside(moved(roundedRect(-20, -4.6, 28, 9.2, 4.6), { x: 34, y: 52, turn: -15 }), green, 2),
    white(without(ellipse(46, 17, 8), ellipse(46, 17, 4.4))),
    white(tube('8 34, 12 27, 19 29, 23 21, 31 24, 34 17', 4.4)),
  ),
  Cinema: canvas(
    71,
    71,
    outside(
      without(
        union(ellipse(33.5, 33.5, 30.5), 'M33 56L64 56C67 56 68 58 68 62C68 66 67 68 64 68L33 64Z'),
        ...gear(33.5, 33.5),
        ellipse(33.5, 33.5, 2.7),
      ),
      blue,
    ),
  ),
  Croissant: topicPictures.Having_breakfast,
  Doughnut: canvas(
    71,
    71,
    outside(
      without(
        ellipse(35.5, 35.5, 32.5),
        ellipse(35.5, 35.5, 12),
        ellipse(60, 4, 9),
        ellipse(69, 15, 8),
        tube('13 42, 18 52, 27 58', 2.6),
      ),
      pink,
    ),
    { line: 'M22 17L26 21M40 12L42 17M14 28L19 28M52 44L57 46M45 56L46 61M54 28L58 25', width: 3 },
  ),
  Envelope: canvas(
    77,
    68,
    outside(
      moved('M-33 -22L33 -22C36 -22 37 -19 35 -17L4 8C2 10 -2 10 -4 8L-35 -17C-37 -19 -36 -22 -33 -22Z', {
        x: 38,
        y: 34,
        turn: 14,
      }),
      ['blue', [40, 8], [36, 44]],
    ),
    outside(
      moved('M-34 -11L-7 11C-3 14 3 14 7 11L34 -11L34 17C34 21 32 23 28 23L-28 23C-32 23 -34 21 -34 17Z', {
        x: 38,
        y: 34,
        turn: 14,
      }),
      ['blue', [44, 20], [32, 62]],
    ),
  ),
  Exercise: canvas(
    72,
    71,
    outside(bar(10, 62, 62, 9, 8), blue),
    outside(bar(24, 47, 48, 23, 7), blue),
    outside(plate(18, 53, 26), ['blue', [8, 44], [28, 64]]),
    outside(plate(26, 45, 36), ['blue', [14, 32], [38, 58]]),
    outside(plate(54, 18, 26), ['blue', [44, 8], [64, 28]]),
    outside(plate(46, 26, 36), ['blue', [34, 12], [58, 38]]),
  ),
  Fire: canvas(
    57,
    71,
    outside(
      'M24 3C26 14 38 18 41 30C43 27 43.6 24 43 20C50 27 54 36 54 46C54 60 43 68 28.5 68C14 68 3 60 3 46C3 34 10 29 15 21C19 15 22 10 24 3Z',
      pink,
    ),
    white('M29 40C31 46 38 48 38 55C38 60 34 63 28.5 63C23 63 19 60 19 55C19 49 26 47 29 40Z'),
  ),
  Fish: canvas(
    90,
    83,
    outside(
      moved(topicPictures.Pets.of.map((drawn) => ('d' in drawn ? drawn.d : ''))[0], {
        x: 84,
        y: 4,
        flip: true,
      }),
      ['coral', [80, 60], [8, 30]],
    ),
    white(ellipse(22, 37, 3.5)),
  ),
  Frame: canvas(71, 71, outside(scalloped(), pink), white(moved(heart, { x: 35.5, y: 36.5, scale: 0.4 }))),
  Function: canvas(
    71,
    71,
    { d: ellipse(35.5, 35.5, 34), fill: pink },
    white(union(tube('43 15, 37 12, 32 20, 26 50, 21 58, 15 55', 5), tube('22 30, 39 30', 4.6))),
    white(union(bar(43, 42, 54, 55, 4.4), bar(54, 42, 43, 55, 4.4))),
  ),
  Ghost: canvas(
    73,
    71,
    white(ellipse(26, 27, 13, 14)),
    outside(
      without(
        'M28 3C43 3 50 13 52 25C54 38 60 44 69 46C72 47 71 50 68 52C62 56 58 57 54 62C51 66 47 67 44 64C41 61 38 61 35 64C31 69 26 69 23 65C20 61 16 61 13 63C8 66 4 62 4 56L4 27C4 12 14 3 28 3Z',
        ellipse(19, 23, 3.4, 4.8),
        ellipse(34, 23, 3.4, 4.8),
        ellipse(27, 36, 4.4, 5.4),
      ),
      blue,
    ),
  ),
  GraduationHat: canvas(
    103,
    71,
    outside(tube('84 32, 86 42, 86 52', 3.4), blue, 2.4),
    outside('M82 51L90 51L92 66C92 68 80 68 80 66Z', blue, 2.4),
    outside('M24 32L78 32L78 54C78 62 64 66 51 66C38 66 24 62 24 54Z', ['blue', [28, 36], [74, 66]]),
    outside(polygon('51 3, 100 26, 51 49, 3 26', 6), ['blue', [14, 8], [84, 46]]),
  ),
  Hearts: canvas(
    73,
    65,
    {
      d: moved(heart, { x: 24, y: 26, turn: -14, scale: 1.15 }),
      fill: ['pink', [4, 6], [40, 48]],
      rim: 'inside',
    },
    {
      d: moved(heart, { x: 48, y: 40, turn: 14, scale: 1.15 }),
      fill: ['pink', [28, 20], [66, 62]],
      rim: 'inside',
    },
  ),
  Home: houseTree(false),
  Home2: houseTree(true),
  Horsey: topicPictures.Kids,
  HotelService: canvas(
    82,
    71,
    outside(
      union(
        'M7 55C7 33 22 19 41 19C60 19 75 33 75 55Z',
        roundedRect(37.5, 8, 7, 16, 2),
        roundedRect(30, 3, 22, 8, 4),
      ),
      ['blue', [14, 6], [68, 56]],
    ),
    outside(roundedRect(3, 60, 76, 8, 4), '#FFCC66'),
    { line: 'M17 47C19 38 25 32 33 29' },
  ),
  HouseHill: canvas(
    92,
    72,
    outside(
      without(
        polygon('40 3, 70 27, 64 32, 64 66, 17 66, 17 32, 10 27', [6, 4, 2, 3, 3, 2, 4]),
        roundedRect(42, 36, 12, 40, 6),
      ),
      orange,
    ),
    white(roundedRect(25, 34, 11, 15, 5)),
    outside(
      'M3 66C10 52 26 49 40 54C56 60 76 52 88 62C90 66 88 69 84 69L8 69C4 69 2 68 3 66Z',
      ['green', [6, 46], [70, 72]],
      2.4,
    ),
    outside(moved(heart, { x: 70, y: 46, turn: 12, scale: 0.74 }), ['pink', [56, 32], [84, 60]], 2.4),
  ),
  Hug: canvas(
    82,
    68,
    outside(moved(heart, { x: 41, y: 30, scale: 1.5 }), ['pink', [16, 4], [60, 58]]),
    outside(tube('12 22, 6 38, 18 52, 40 51', 10), ['pink', [2, 20], [46, 60]], 2.4),
    outside(tube('70 22, 76 38, 64 56, 42 58, 30 50', 10), ['pink', [80, 20], [24, 60]], 2.4),
  ),
  Inkpen: canvas(
    71,
    71,
    outside(
      without(
        moved('M0 0C-8 -10 -11 -18 -9 -28L9 -28C11 -18 8 -10 0 0Z', { x: 4, y: 67, turn: 45 }),
        moved(union(bar(0, -2, 0, -14, 1.6), ellipse(0, -16, 2.4)), { x: 4, y: 67, turn: 45 }),
      ),
      ['orange', [2, 68], [30, 44]],
    ),
    outside(moved('M-9 -32L9 -32L8 -76C7 -84 -7 -84 -8 -76Z', { x: 4, y: 67, turn: 45 }), [
      'orange',
      [26, 50],
      [64, 8],
    ]),
  ),
  July4: canvas(
    62,
    66,
    white(roundedRect(0, 4, 62, 62, 9)),
    {
      d: without(
        roundedRect(4, 8, 54, 54, 6),
        bar(8, 24, 54, 24, 3),
        tube('33 30, 22 47, 41 47', 4.6),
        bar(36, 38, 36, 56, 4.6),
      ),
      fill: blue,
      rim: 'none',
    },
    white(bar(18, 3, 18, 14, 6)),
    white(bar(44, 3, 44, 14, 6)),
    { d: bar(18, 4, 18, 13, 3), fill: '#4BC7E6', rim: 'none' },
    { d: bar(44, 4, 44, 13, 3), fill: '#A5CAA6', rim: 'none' },
  ),
  Leaf: {
    ...topicPictures.Nature,
    of: topicPictures.Nature.of.map((drawn) => ({ ...drawn, rim: 'outside' })),
  } as Sticker,
  LongDistance: canvas(
    93,
    86,
    { d: ellipse(46, 44, 29), fill: ['green', [24, 20], [68, 68]] },
    { line: 'M18 44L74 44M46 16C34 26 34 62 46 72M46 16C58 26 58 62 46 72', width: 2.4 },
    outside(
      'M8 3L36 3C40 3 42 5 42 9L42 22C42 26 40 28 36 28L22 28L13 35L14 28L8 28C4 28 2 26 2 22L2 9C2 5 4 3 8 3Z',
      ['pink', [4, 4], [38, 32]],
      2.6,
    ),
    outside(
      'M57 56L85 56C89 56 91 58 91 62L91 74C91 78 89 80 85 80L79 80L80 86L70 80L57 80C53 80 51 78 51 74L51 62C51 58 53 56 57 56Z',
      ['pink', [52, 56], [88, 84]],
      2.6,
    ),
  ),
  Mirror: canvas(
    64,
    71,
    outside(
      union(
        without(ellipse(32, 28, 25), ellipse(32, 28, 17)),
        bar(32, 52, 32, 62, 7),
        roundedRect(14, 60, 36, 8, 4),
        bar(4.5, 28, 8, 28, 6),
        bar(56, 28, 59.5, 28, 6),
      ),
      blue,
    ),
    { line: 'M25 29L33 20M31 35L40 25' },
  ),
  Moon: canvas(
    65,
    65,
    {
      d: without(ellipse(30, 34, 30), ellipse(45, 22, 25)),
      fill: ['orange', [6, 12], [44, 62]],
      rim: 'inside',
    },
    ...[
      [42, 15, 5.6],
      [55, 29, 4.4],
      [40, 33, 3.8],
    ].map(([x, y, r]) => white(star(x, y, r))),
  ),
  Moustache: { ...topicPictures.Physical_appearance },
  Movie: canvas(
    80,
    71,
    outside(
      without(
        union(
          roundedRect(3, 32, 54, 36, 8),
          'M54 46L73 36C76 34.6 77 36 77 39L77 61C77 64 76 65.4 73 64L54 54Z',
          ellipse(17, 17, 14),
          ellipse(43, 19, 12),
        ),
        ellipse(17, 17, 3.4),
        ellipse(43, 19, 3),
      ),
      blue,
    ),
  ),
  Paper: canvas(
    73,
    65,
    outside(moved(roundedRect(-21, -26, 42, 52, 6), { x: 44, y: 31, turn: 16 }), ['pink', [30, 4], [60, 60]]),
    outside(moved(roundedRect(-21, -26, 42, 52, 6), { x: 36, y: 32, turn: 4 }), ['pink', [18, 4], [54, 60]]),
    outside(moved(roundedRect(-21, -26, 42, 52, 6), { x: 27, y: 34, turn: -8 }), ['pink', [6, 8], [46, 60]]),
    { line: 'M15 24L35 21M16 34L37 31M18 44L30 42' },
  ),
  Party: canvas(
    68,
    65,
    ...(
      [
        [tube('6 30, 12 22, 20 26, 26 17', 5), 'orange'],
        [tube('42 26, 50 30, 56 22, 64 26', 5), 'pink'],
        [tube('24 60, 26 50, 35 50, 37 40', 5), 'blue'],
        [star(34, 9, 7), 'orange'],
        [star(54, 48, 8), 'orange'],
        [ellipse(14, 46, 4.4), 'pink'],
        [ellipse(52, 9, 4), 'orange'],
        [moved(roundedRect(-4, -4, 8, 8, 2), { x: 12, y: 9, turn: 20 }), 'orange'],
        [moved(roundedRect(-4, -4, 8, 8, 2), { x: 34, y: 30, turn: 40 }), 'orange'],
        [ellipse(8, 60, 3.4), 'orange'],
        [moved(roundedRect(-3.4, -3.4, 7, 7, 2), { x: 44, y: 60, turn: 12 }), 'orange'],
      ] as [Path, 'orange' | 'pink' | 'blue'][]
    ).map(([d, color]) => outside(d, [color, [4, 4], [64, 62]], 1.8)),
  ),
  Pawprint: canvas(
    83,
    72,
    outside(
      union(
        ellipse(12, 31, 9, 11.5),
        ellipse(30, 15, 9.4, 12),
        ellipse(53, 15, 9.4, 12),
        ellipse(71, 31, 9, 11.5),
        'M41.5 33C54 33 66 47 66 58C66 66 59 69 53 68C48 67 46 65 41.5 65C37 65 35 67 30 68C24 69 17 66 17 58C17 47 29 33 41.5 33Z',
      ),
      blue,
    ),
  ),
  Peach: canvas(
    63,
    70,
    outside('M31 20C14 12 3 24 3 40C3 56 15 67 31.5 67C48 67 60 56 60 40C60 24 48 12 31 20Z', [
      'orange',
      [6, 22],
      [56, 60],
    ]),
    outside(tube('31 24, 30 14, 33 5', 4.2), '#7F5A13', 2),
    outside('M34 14C36 6 45 3 55 5C54 14 44 18 34 14Z', '#43BB96', 2),
    { line: 'M31 24C24 32 24 44 29 52' },
  ),
  Pencil: canvas(
    64,
    66,
    outside(
      moved('M0 0C-2 0 -2.4 -1.6 -1.8 -3.4L-9 -21L9 -21L1.8 -3.4C2.4 -1.6 2 0 0 0Z', {
        x: 4,
        y: 62,
        turn: 43,
      }),
      ['blue', [4, 62], [22, 44]],
    ),
    outside(moved(roundedRect(-9, -58, 18, 33, 1.5), { x: 4, y: 62, turn: 43 }), [
      'blue',
      [20, 34],
      [48, 30],
    ]),
    outside(moved(roundedRect(-9, -76, 18, 14, 5), { x: 4, y: 62, turn: 43 }), ['blue', [44, 8], [62, 22]]),
  ),
  Pills: canvas(
    66,
    71,
    outside(moved(roundedRect(-12, -30, 24, 60, 12), { x: 26, y: 30, turn: 38 }), pink),
    { line: 'M16.5 22.6L35.5 37.4' },
    { d: ellipse(50, 54, 13), fill: ['orange', [40, 44], [60, 64]] },
    { line: 'M44 60L56 48', width: 2.6 },
  ),
  PinkCar: car(pink),
  PinkHands: hands(['pink', [6, 6], [40, 52]], ['orange', [16, 50], [58, 30]], 'outside'),
  PinkHouse: heartHouse(pink),
  PinkPalette: {
    w: 92,
    h: 92,
    of: topicPictures.Colors.of.map((drawn) => ({ ...drawn, fill: pink, rim: 'outside' })) as Figure[],
  },
  PinkWaving: waving(pink),
  Pin: canvas(
    43,
    67,
    outside(union(ellipse(21.5, 19, 16), 'M19.6 32L23.4 32L22.4 62C22.2 64.6 20.8 64.6 20.6 62Z'), [
      'pink',
      [8, 4],
      [32, 56],
    ]),
    { line: 'M13 18C13 14 16 11 20 10.4' },
  ),
  Pot: canvas(
    84,
    79,
    outside(union(roundedRect(36, 3, 12, 10, 4), 'M12 28C14 17 26 10 42 10C58 10 70 17 72 28Z'), [
      'blue',
      [16, 4],
      [66, 30],
    ]),
    outside(
      union(roundedRect(3, 40, 78, 11, 5.5), 'M11 35L73 35L73 62C73 71 67 76 58 76L26 76C17 76 11 71 11 62Z'),
      ['blue', [12, 36], [72, 76]],
    ),
    { line: 'M22 52L22 60C22 64 24 66 28 66' },
  ),
  Prescription: canvas(66, 76, white(roundedRect(0, 0, 66, 76, 11)), {
    d: without(
      roundedRect(4, 4, 58, 68, 8),
      bar(16, 40, 50, 40, 4),
      bar(16, 50, 50, 50, 4),
      bar(16, 60, 38, 60, 4),
      union(bar(24, 14, 24, 30, 5), bar(16, 22, 32, 22, 5)),
    ),
    fill: blue,
    rim: 'none',
  }),
  Question: canvas(
    72,
    72,
    outside(
      without(
        ellipse(36, 36, 32.7),
        tube('26 27, 30 19, 40 18, 46 26, 42 34, 36 38, 36 44', 6),
        ellipse(36, 54, 4),
      ),
      blue,
      3.3,
    ),
  ),
  Rain: canvas(
    68,
    68,
    outside(moved(cloud, { x: 34, y: 20, scale: 1.25 }), ['blue', [10, 2], [54, 44]]),
    ...[
      [16, 46],
      [29, 46],
      [42, 46],
      [55, 46],
      [10, 58],
      [23, 58],
      [36, 58],
      [49, 58],
    ].map(([x, y]) => white(bar(x, y, x - 3, y + 6, 3.6))),
    { line: 'M38 9C43 9 47 12 48 16' },
  ),
  Shapes: canvas(
    87,
    68,
    outside(polygon('43 4, 66 40, 20 40', 6), ['pink', [24, 6], [60, 42]]),
    outside(ellipse(22, 46, 18), ['blue', [8, 30], [36, 62]]),
    outside(moved(roundedRect(-16, -16, 32, 32, 6), { x: 65, y: 46, turn: 8 }), [
      'orange',
      [50, 32],
      [80, 62],
    ]),
  ),
  Snow: canvas(
    63,
    68,
    outside(moved(cloud, { x: 31, y: 20, scale: 1.15 }), ['blue', [10, 2], [50, 42]]),
    ...[
      [15, 50],
      [32, 57],
      [49, 50],
    ].map(([x, y]) =>
      white(
        union(
          bar(x - 5.4, y, x + 5.4, y, 2.6),
          bar(x - 2.7, y - 4.7, x + 2.7, y + 4.7, 2.6),
          bar(x + 2.7, y - 4.7, x - 2.7, y + 4.7, 2.6),
        ),
      ),
    ),
    { line: 'M35 10C39 10 43 13 44 16' },
  ),
  Suit: canvas(
    76,
    94,
    outside(
      'M18 6L38 50L58 6L70 14C73 16 74 20 74 24L74 84C74 88 72 90 68 90L8 90C4 90 2 88 2 84L2 24C2 20 3 16 6 14Z',
      ['pink', [8, 8], [66, 90]],
    ),
    white('M24 4L38 38L52 4L38 10Z'),
    {
      d: 'M38 11L43 17L40 22L43 38L38 44L33 38L36 22L33 17Z',
      fill: ['pink', [34, 10], [42, 44]],
      rim: 'none',
    },
    { line: 'M18 8L12 28L20 32L16 38L38 62M58 8L64 28L56 32L60 38L38 62', width: 2.6 },
    white(ellipse(38, 70, 2.8)),
    white(ellipse(38, 80, 2.8)),
  ),
  Suitcase: suitcase,
  Sun: {
    ...topicPictures.Summer_fun,
    of: topicPictures.Summer_fun.of.map((drawn) => ('d' in drawn ? { ...drawn, rim: 'outside' } : drawn)),
  } as Sticker,
  Tag: canvas(
    71,
    71,
    outside(
      without(
        'M10 3L33 3C36 3 38 4 40 6L66 32C69 35 69 39 66 42L42 66C39 69 35 69 32 66L6 40C4 38 3 36 3 33L3 10C3 6 6 3 10 3Z',
        ellipse(18, 18, 6.4),
      ),
      blue,
    ),
    { line: 'M32 47L47 32' },
  ),
  Tent: canvas(
    71,
    71,
    outside(ellipse(56, 16, 10), ['orange', [46, 8], [64, 24]]),
    outside(moved(cloud, { x: 17, y: 13, scale: 0.6 }), ['blue', [4, 4], [30, 24]]),
    outside(polygon('35 22, 66 67, 4 67', 5), ['pink', [14, 24], [56, 68]]),
    { d: 'M35 38L47 66.5L23 66.5Z', fill: ['pink', [40, 68], [28, 34]], rim: 'centred', rimWidth: 2.6 },
  ),
  Toast: canvas(
    74,
    68,
    ...[22, 46].map(
      (x): Figure => ({
        d: `M${x - 13} 12C${x - 15} 4 ${x - 6} 2 ${x} 3C${x + 6} 2 ${x + 15} 4 ${x + 13} 12L${x + 12} 40L${x - 12} 40Z`,
        fill: ['orange', [x - 12, 4], [x + 12, 40]],
        rim: 'inside',
        rimWidth: 2.6,
      }),
    ),
    outside(
      union(
        roundedRect(3, 28, 64, 34, 11),
        roundedRect(62, 38, 9, 8, 3),
        roundedRect(10, 56, 10, 9, 3),
        roundedRect(50, 56, 10, 9, 3),
      ),
      ['blue', [6, 30], [64, 64]],
    ),
    { line: 'M14 40L14 46C14 49 16 51 19 51' },
  ),
  Tomato: topicPictures.Food_and_drink,
  Tree: canvas(
    67,
    68,
    white(bar(8, 64, 60, 64, 4.4)),
    white(bar(24, 40, 24, 62, 5.4)),
    white(bar(48, 46, 48, 62, 4.6)),
    outside(union(ellipse(24, 17, 13), ellipse(15, 31, 12), ellipse(33, 31, 12), ellipse(24, 33, 12)), [
      'green',
      [6, 6],
      [40, 44],
    ]),
    outside(ellipse(49, 37, 11, 14), ['orange', [40, 24], [58, 52]]),
    { line: 'M30 11C33 13 34 16 33 19' },
  ),
  Vase: canvas(
    55,
    71,
    outside(
      'M16 3L39 3C42 3 43 6 41 9C38 13 38 18 41 22C48 28 52 36 52 45C52 57 46 64 40 67C38 68 17 68 15 67C9 64 3 57 3 45C3 36 7 28 14 22C17 18 17 13 14 9C12 6 13 3 16 3Z',
      pink,
    ),
    { line: 'M4.6 38L12 34L20 40L28 34L36 40L44 34L50.4 38', width: 2.6 },
    { line: 'M42 49C42 54 40 58 36 60' },
  ),
  Wind: canvas(
    52,
    51,
    { d: moved(cloud, { x: 26, y: 16, scale: 0.95 }), fill: ['blue', [6, 2], [44, 32]], rimWidth: 2.4 },
    { line: 'M6 37L36 37C42 37 42 30 37 30', width: 3 },
    { line: 'M14 44L42 44C48 44 48 50 43 49', width: 3 },
  ),
  Work: suitcase,
  YellowBus: {
    ...topicPictures.Transportation,
    of: topicPictures.Transportation.of.map((drawn) => ({ ...drawn, rim: 'outside' })),
  } as Sticker,
  YellowCar: car(orange),
  YellowHouse: heartHouse(orange),
  YellowWaving: waving(orange),
};

export function star(x: number, y: number, r: number): Path {
  const points = Array.from({ length: 10 }, (_, i): [number, number] => {
    const angle = (i / 10) * 2 * Math.PI;
    const reach = i % 2 ? r * 0.5 : r;
    return [x + reach * Math.sin(angle), y - reach * Math.cos(angle)];
  });
  return polygon(points, r * 0.12);
}
