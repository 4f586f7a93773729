import { ellipse, twoSided } from '../drawing/geometry';
import { type Drawn, ink, inked, type Part } from '../drawing/scene';
import { type HandShape, hand, handShapes } from './hand';

const skin = '#DE9F74';
const skinShade = '#C98659';
const hair = '#4A2F57';
const hairShine = '#74508A';
const sweater = '#FF6B9C';
const sweaterShade = '#E5527F';
const trousers = '#3D6B9E';
const trousersShade = '#31598A';
const band = '#FFCC66';
const line = 5;

export type OttelFace = {
  eyes?: number;
  look?: [x: number, y: number];
  /** How far the brows are raised, and how far their inner ends stand above the outer ones, in degrees. */
  brows?: [height: number, worry: number];
  mouth?: 'smile' | 'laugh' | 'flat' | 'sad' | 'small';
  tilt?: number;
};

export const ottelMoods = {
  neutral: { mouth: 'smile' },
  happy: { mouth: 'laugh', brows: [4, 0] },
  joyful: { eyes: -1, mouth: 'laugh', brows: [6, 0], tilt: -5 },
  sad: { mouth: 'sad', brows: [0, 16], look: [0, 0.7] },
  curious: { mouth: 'flat', brows: [7, -6], look: [0.8, -0.6], tilt: 7 },
  surprised: { eyes: 1.25, mouth: 'small', brows: [10, 0] },
} satisfies Record<string, OttelFace>;

const face = twoSided(-64, [
  [36, -64, 52, -42, 52, -8],
  [52, 24, 30, 54, 0, 54],
]);

const backHair: Drawn[] = [
  [0, -66, 46],
  [-44, -54, 38],
  [44, -54, 38],
  [-70, -20, 36],
  [70, -20, 36],
  [-74, 18, 34],
  [74, 18, 34],
  [-58, 44, 28],
  [58, 44, 28],
].map(([x, y, r]) => ({ d: ellipse(x, y, r), fill: hair }));

/** The head from the front, about 220 wide with her hair. Its origin is the neck. */
export function ottelHead({ eyes = 1, look = [0, 0], brows = [0, 0], mouth = 'smile', tilt = 0 }: OttelFace = {}): Part {
  return {
    name: 'head',
    turn: tilt,
    of: [
      {
        y: -66,
        of: [
          inked(line, backHair),
          { d: curls, stroke: hairShine, width: 5 },
          inked(line, [{ d: ellipse(-53, 2, 10, 13), fill: skin }, { d: ellipse(53, 2, 10, 13), fill: skin }]),
          inked(line, [{ d: face, fill: skin }]),
          { d: ellipse(-33, 20, 10, 7), fill: '#F08A76' },
          { d: ellipse(33, 20, 10, 7), fill: '#F08A76' },
          eye(-1, eyes, look),
          eye(1, eyes, look),
          brow(-1, brows),
          brow(1, brows),
          { d: 'M-2 10C-7 18 -4 21 3 20', stroke: skinShade, width: 4 },
          { y: 33, of: mouths[mouth] },
          { d: fringe, fill: hair },
          { d: 'M-28 -40C-14 -37 2 -38 14 -44', stroke: hairShine, width: 4 },
          inked(line, [{ d: headband, fill: band }]),
          { d: ellipse(-55, 22, 5), fill: '#4BC7E6' },
          { d: ellipse(55, 22, 5), fill: '#4BC7E6' },
        ],
      },
    ],
  };
}

const curls =
  'M-22 -94C-14 -100 -4 -102 6 -100M-84 -34C-86 -24 -84 -16 -78 -12M-86 22C-84 32 -76 38 -68 37M62 -76C70 -74 76 -68 78 -60M88 8C92 16 92 24 88 30M44 56C50 60 58 60 64 56';
const fringe = 'M-50 -6C-56 -40 -30 -66 4 -66C34 -66 54 -40 50 -4C47 -18 42 -30 30 -40C4 -26 -28 -28 -40 -24C-45 -20 -48 -14 -50 -6Z';
const headband = 'M-66 -40C-40 -84 40 -84 66 -40L56 -32C34 -68 -34 -68 -56 -32Z';

function eye(side: -1 | 1, open: number, [lookX, lookY]: [number, number], x = side * 21): Part {
  const place = { name: side < 0 ? 'leftEye' : 'rightEye', x: x + lookX * 3, y: 2 + lookY * 3 };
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

const brow = (side: -1 | 1, [height, worry]: [number, number], x = side * 22): Part => ({
  name: side < 0 ? 'leftBrow' : 'rightBrow',
  x,
  y: -17 - height,
  turn: side * worry,
  of: [{ d: 'M-9 2C-5 -2 5 -2 9 2', stroke: hair, width: 4.5 }],
});

const mouths: Record<NonNullable<OttelFace['mouth']>, Drawn[]> = {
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

/** How an arm is held: degrees at the shoulder outwards from hanging, at the elbow, at the wrist; and the hand's shape. */
export type Arm = { shoulder?: number; elbow?: number; wrist?: number; hand?: HandShape; fromBack?: boolean };
export type OttelPose = OttelFace & { leftArm?: Arm; rightArm?: Arm };

/** The whole woman, standing, from the front, about 520 high. Her origin is the neck; the ground is at y = 342. */
export function ottel({ leftArm = {}, rightArm = {}, ...mood }: OttelPose = {}): Part {
  return {
    name: 'ottel',
    of: [
      leg(-1),
      leg(1),
      { d: 'M-46 132L46 132L48 156C30 164 -30 164 -48 156Z', fill: trousers },
      inked(line, [{ d: 'M-13 -20L-13 12L13 12L13 -20Z', fill: skin }]),
      { d: 'M-13 -8C-6 2 8 2 13 -8L13 -14L-13 -14Z', fill: skinShade },
      inked(line, [{ d: torso, fill: sweater }]),
      { d: torsoShade, fill: sweaterShade },
      { d: 'M-20 5C-13 20 13 20 20 5', stroke: sweaterShade, width: 5 },
      { d: 'M-45 128C-20 135 20 135 45 128', stroke: sweaterShade, width: 4 },
      arm(-1, leftArm),
      arm(1, rightArm),
      ottelHead(mood),
    ],
  };
}

const torso = twoSided(4, [
  [10, 4, 16, 2, 22, 2],
  [42, 5, 55, 14, 56, 34],
  [54, 62, 43, 84, 45, 104],
  [46, 118, 49, 130, 49, 142],
  [32, 148, 16, 149, 0, 149],
]);
const torsoShade = 'M30 58C36 92 24 126 10 149C26 149 38 146 49 142C49 130 46 118 45 104C44 88 50 72 53 56Z';

const leg = (side: -1 | 1): Part => ({
  name: side < 0 ? 'leftLeg' : 'rightLeg',
  x: side * 25,
  y: 140,
  turn: side * -3,
  scale: [side, 1],
  of: [
    inked(line, [{ d: 'M-12 176L14 176C16 184 34 186 36 198C37 203 35 204 32 204L-12 204Z', fill: '#FFCC66' }]),
    { d: 'M-12 201L35 201', stroke: '#FFFFFF', width: 6 },
    inked(line, [{ d: 'M-23 0L23 0C28 56 26 120 25 180L-19 180C-20 120 -26 60 -23 0Z', fill: trousers }]),
    { d: 'M6 40C14 90 12 140 10 180L25 180C26 120 28 70 24 20Z', fill: trousersShade },
    { d: 'M-19 168L25 168', stroke: trousersShade, width: 4 },
  ],
});

function arm(side: -1 | 1, { shoulder = 9, elbow = 4, wrist = 0, hand: shape, fromBack }: Arm): Part {
  const name = side < 0 ? 'left' : 'right';
  // A hanging hand shows its back.
  const mirror = (fromBack ?? !shape) ? 1 : -1;
  return {
    name: `${name}Arm`,
    x: side * 41,
    y: 32,
    scale: [side, 1],
    of: [
      {
        turn: -shoulder,
        of: [
          inked(line, [
            { d: 'M0 0L0 56', stroke: sweater, width: 29 },
            { name: `${name}Forearm`, y: 56, turn: -elbow, of: [{ d: 'M0 0L0 46', stroke: sweater, width: 27 }] },
          ]),
          { d: 'M-2 -6L0 8', stroke: sweater, width: 31 },
          {
            name: `${name}Forearm`,
            y: 56,
            turn: -elbow,
            of: [
              { name: `${name}Hand`, y: 56, turn: 180 - wrist, scale: [mirror, 1], of: [hand(shape ?? handShapes.flat, skin)] },
              inked(line, [{ d: 'M-9 53L9 53', stroke: sweater, width: 11 }]),
            ],
          },
        ],
      },
    ],
  };
}

/** The head in profile, looking left. Its origin is the neck. */
export function ottelHeadSide({ eyes = 1, look = [0, 0], brows = [0, 0], mouth = 'smile', tilt = 0 }: OttelFace = {}): Part {
  return {
    name: 'head',
    turn: tilt,
    of: [
      {
        y: -66,
        of: [
          inked(line, backHairSide),
          { d: curlsSide, stroke: hairShine, width: 5 },
          inked(line, [{ d: profile, fill: skin }]),
          { d: ellipse(-26, 20, 10, 7), fill: '#F08A76' },
          eye(-1, eyes, look, -34),
          brow(-1, brows, -35),
          { x: -40, y: 33, scale: [0.7, 0.9], of: mouths[mouth] },
          { d: fringeSide, fill: hair },
          inked(line, [{ d: ellipse(12, 4, 10, 13), fill: skin }]),
          { d: ellipse(12, 24, 5), fill: '#4BC7E6' },
          inked(line, [{ d: 'M-34 -62C-16 -78 10 -74 22 -40L26 -8L14 -10L10 -36C2 -58 -14 -62 -26 -50Z', fill: band }]),
        ],
      },
    ],
  };
}

const profile =
  'M0 -64C-34 -64 -52 -42 -52 -12C-53 -4 -59 3 -62 9C-63 15 -58 17 -52 17C-52 40 -40 54 -16 54C12 54 28 34 28 0C28 -40 24 -64 0 -64Z';
const fringeSide = 'M-48 -18C-50 -50 -30 -70 0 -70C30 -70 44 -40 34 0C28 -8 18 -12 8 -10C6 -24 -2 -34 -14 -38C-28 -34 -42 -28 -48 -18Z';
const backHairSide: Drawn[] = [
  [-8, -66, 40],
  [36, -58, 38],
  [66, -24, 36],
  [70, 14, 34],
  [46, 42, 32],
  [14, 0, 40],
].map(([x, y, r]) => ({ d: ellipse(x, y, r), fill: hair }));
const curlsSide = 'M-20 -94C-12 -99 -2 -100 6 -98M58 -78C68 -74 74 -68 78 -58M86 -2C92 6 92 16 88 24M48 60C56 60 64 56 68 50';

/** The whole woman, standing in profile, looking left. Her origin is the neck; the ground is at y = 342. */
export function ottelSide({ leftArm = {}, rightArm = {}, ...mood }: OttelPose = {}): Part {
  return {
    name: 'ottel',
    of: [
      { x: 38, of: [arm(-1, { shoulder: 4, ...leftArm })] },
      { x: 30, of: [{ ...leg(-1), turn: 5 }] },
      { x: 27, of: [{ ...leg(-1), turn: -2 }] },
      inked(line, [{ d: 'M-12 -20L-14 12L12 12L14 -20Z', fill: skin }]),
      inked(line, [{ d: torsoSide, fill: sweater }]),
      { d: 'M-28 128C-12 134 14 134 31 128', stroke: sweaterShade, width: 4 },
      { x: 42, of: [arm(-1, { shoulder: -4, ...rightArm })] },
      ottelHeadSide(mood),
    ],
  };
}
const torsoSide = 'M-16 4C-4 0 8 0 18 4C32 14 36 40 33 70C30 100 34 124 34 142C16 150 -12 150 -30 142C-32 120 -28 104 -34 70C-38 40 -32 14 -16 4Z';
