import { ellipse, twoSided } from '../drawing/geometry';
import { type Drawn, ink, inked, type Part } from '../drawing/scene';
import { type HairStyle, hair } from './hair';
import { type HandShape, hand, handShapes } from './hand';

type TwoTone = [light: string, shade: string];

/** What makes a person this person, whatever they do. */
export type Look = {
  skin: TwoTone;
  hair: [style: HairStyle, color: string, shine: string];
  top: TwoTone;
  trousers: TwoTone;
  headband?: string;
  earrings?: string;
  glasses?: string;
  beard?: boolean;
  /** A child's head is larger on a smaller body. */
  isChild?: boolean;
};

export type Face = {
  /** How wide the eyes are open: 1 open, 0 shut; negative for shut, smiling eyes. */
  eyes?: number;
  /** Where they look, from -1 to 1 each way. */
  look?: [x: number, y: number];
  /** How far the brows are raised, and how far their inner ends stand above the outer ones, in degrees. */
  brows?: [height: number, worry: number];
  mouth?: 'smile' | 'laugh' | 'flat' | 'sad' | 'small';
  tilt?: number;
};

export type Mood = 'neutral' | 'happy' | 'joyful' | 'sad' | 'curious' | 'surprised';

export const moods: Record<Mood, Face> = {
  neutral: { mouth: 'smile' },
  happy: { mouth: 'laugh', brows: [4, 0] },
  joyful: { eyes: -1, mouth: 'laugh', brows: [6, 0], tilt: -5 },
  sad: { mouth: 'sad', brows: [0, 16], look: [0, 0.7] },
  curious: { mouth: 'flat', brows: [7, -6], look: [0.8, -0.6], tilt: 7 },
  surprised: { eyes: 1.25, mouth: 'small', brows: [10, 0] },
};

/** How an arm is held: degrees at the shoulder outwards from hanging, at the elbow, at the wrist; and the hand's shape. */
export type Arm = {
  shoulder?: number;
  elbow?: number;
  wrist?: number;
  hand?: HandShape;
  /** Shows the back of the hand, as a hanging hand does. */
  fromBack?: boolean;
  /** Drawn in the hand, around the middle of the palm. */
  holds?: Drawn[];
};
/** Left and right are those of the picture. */
export type Pose = Face & { leftArm?: Arm; rightArm?: Arm };

const line = 5;
const blush = '#F08A76';

/** The head from the front. Its origin is the neck. */
export function personHead(who: Look, face: Face = {}): Part {
  const { eyes = 1, look = [0, 0], brows = [0, 0], mouth = 'smile', tilt = 0 } = face;
  const [skin, skinShade] = who.skin;
  const { behind, over } = hair(...who.hair);
  const isScarf = who.hair[0] === 'scarf';
  const browColor = isScarf ? skinShade : who.hair[1];
  const ears: Drawn[] = [
    { d: ellipse(-53, 2, 10, 13), fill: skin },
    { d: ellipse(53, 2, 10, 13), fill: skin },
  ];
  return {
    name: 'head',
    turn: tilt,
    scale: who.isChild ? 1.24 : 1,
    of: [
      {
        y: -66,
        of: [
          ...behind,
          ...(isScarf ? [] : [inked(line, ears)]),
          inked(line, [{ d: frontOfFace, fill: skin }]),
          ...(who.beard ? [{ d: beard, fill: who.hair[1] }] : []),
          { d: ellipse(-33, 20, 10, 7), fill: blush, opacity: 0.8 },
          { d: ellipse(33, 20, 10, 7), fill: blush, opacity: 0.8 },
          eye('leftEye', -21, eyes, look),
          eye('rightEye', 21, eyes, look),
          brow('leftBrow', -22, -1, brows, browColor),
          brow('rightBrow', 22, 1, brows, browColor),
          { d: 'M-2 10C-7 18 -4 21 3 20', stroke: skinShade, width: 4 },
          { y: 33, of: mouths[mouth] },
          ...over,
          ...(who.headband ? [inked(line, [{ d: headband, fill: who.headband }])] : []),
          ...(who.earrings
            ? [-55, 55].map((x): Drawn => ({ d: ellipse(x, 22, 5), fill: who.earrings }))
            : []),
          ...(who.glasses ? [{ d: glasses, stroke: who.glasses, width: 4.5 }] : []),
        ],
      },
    ],
  };
}

const frontOfFace = twoSided(-64, [
  [36, -64, 52, -42, 52, -8],
  [52, 24, 30, 54, 0, 54],
]);
const headband = 'M-66 -40C-40 -84 40 -84 66 -40L56 -32C34 -68 -34 -68 -56 -32Z';
const beard =
  'M-50 4C-48 34 -28 53 0 53C28 53 48 34 50 4C42 18 34 22 22 22C10 20 -10 20 -22 22C-34 22 -42 18 -50 4Z';
const glasses = `${ellipse(-22, 2, 16, 15)}${ellipse(22, 2, 16, 15)}M-6 0C-3 -3 3 -3 6 0`;

function eye(name: string, x: number, open: number, [lookX, lookY]: [number, number]): Part {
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

const brow = (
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

const mouths: Record<NonNullable<Face['mouth']>, Drawn[]> = {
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

/** A whole person, standing, from the front, about 520 high. The origin is the neck; the ground is at y = 342. */
export function person(who: Look, { leftArm = {}, rightArm = {}, ...face }: Pose = {}): Part {
  return {
    name: 'person',
    scale: who.isChild ? 0.66 : 1,
    of: [...lowerBody(who), ...upperBody(who, leftArm, rightArm, face)],
  };
}

/** Where a person's neck is when their feet are on the ground at y = 0. */
export const standing = (who: Look) => (who.isChild ? -226 : -342);

/** Head, trunk and arms, for those who sit behind something or are seen from near. The waist is at y = 149. */
export function personAbove(who: Look, { leftArm = {}, rightArm = {}, ...face }: Pose = {}): Part {
  return { name: 'person', of: upperBody(who, leftArm, rightArm, face) };
}

function upperBody(who: Look, leftArm: Arm, rightArm: Arm, face: Face): Drawn[] {
  const [skin, skinShade] = who.skin;
  const [top, topShade] = who.top;
  const isRaised = ({ shoulder = 0 }: Arm) => shoulder > 110;
  const left = arm('left', -41, -1, who, leftArm);
  const right = arm('right', 41, 1, who, rightArm);
  return [
    inked(line, [{ d: 'M-13 -20L-13 12L13 12L13 -20Z', fill: skin }]),
    { d: 'M-13 -8C-6 2 8 2 13 -8L13 -14L-13 -14Z', fill: skinShade },
    inked(line, [{ d: trunk, fill: top }]),
    { d: trunkShade, fill: topShade },
    { d: 'M-20 5C-13 20 13 20 20 5', stroke: topShade, width: 5 },
    { d: 'M-45 128C-20 135 20 135 45 128', stroke: topShade, width: 4 },
    ...(isRaised(leftArm) ? [] : [left]),
    ...(isRaised(rightArm) ? [] : [right]),
    personHead(who, face),
    // Arms thrown up pass before the hair.
    ...(isRaised(leftArm) ? [left] : []),
    ...(isRaised(rightArm) ? [right] : []),
  ];
}

function lowerBody(who: Look): Drawn[] {
  return [
    { name: 'leftStep', x: -25, y: 140, turn: 3, scale: [-1, 1], of: leg(who) },
    { name: 'rightStep', x: 25, y: 140, turn: -3, of: leg(who) },
    { d: 'M-46 132L46 132L48 156C30 164 -30 164 -48 156Z', fill: who.trousers[0] },
  ];
}

const trunk = twoSided(4, [
  [10, 4, 16, 2, 22, 2],
  [42, 5, 55, 14, 56, 34],
  [54, 62, 43, 84, 45, 104],
  [46, 118, 49, 130, 49, 142],
  [32, 148, 16, 149, 0, 149],
]);
const trunkShade = 'M30 58C36 92 24 126 10 149C26 149 38 146 49 142C49 130 46 118 45 104C44 88 50 72 53 56Z';

function leg({ trousers: [color, shade] }: Look): Drawn[] {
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

function arm(side: 'left' | 'right', x: number, mirror: -1 | 1, who: Look, held: Arm): Part {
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

/** The head in profile, looking left. Its origin is the neck. */
export function personHeadSide(who: Look, face: Face = {}): Part {
  const { eyes = 1, look = [0, 0], brows = [0, 0], mouth = 'smile', tilt = 0 } = face;
  const [skin] = who.skin;
  const [, hairColor, shine] = who.hair;
  return {
    name: 'head',
    turn: tilt,
    of: [
      {
        y: -66,
        of: [
          inked(
            line,
            curlsFromSide.map(([x, y, r]) => ({ d: ellipse(x, y, r), fill: hairColor })),
          ),
          {
            d: 'M-20 -94C-12 -99 -2 -100 6 -98M58 -78C68 -74 74 -68 78 -58M86 -2C92 6 92 16 88 24M48 60C56 60 64 56 68 50',
            stroke: shine,
            width: 5,
          },
          inked(line, [{ d: profile, fill: skin }]),
          { d: ellipse(-26, 20, 10, 7), fill: blush, opacity: 0.8 },
          eye('leftEye', -34, eyes, look),
          brow('leftBrow', -35, -1, brows, hairColor),
          { x: -40, y: 33, scale: [0.7, 0.9], of: mouths[mouth] },
          { d: fringeFromSide, fill: hairColor },
          inked(line, [{ d: ellipse(12, 4, 10, 13), fill: skin }]),
          ...(who.earrings ? [{ d: ellipse(12, 24, 5), fill: who.earrings }] : []),
          ...(who.headband ? [inked(line, [{ d: headbandFromSide, fill: who.headband }])] : []),
        ],
      },
    ],
  };
}

const profile =
  'M0 -64C-34 -64 -52 -42 -52 -12C-53 -4 -59 3 -62 9C-63 15 -58 17 -52 17C-52 40 -40 54 -16 54C12 54 28 34 28 0C28 -40 24 -64 0 -64Z';
const fringeFromSide =
  'M-48 -18C-50 -50 -30 -70 0 -70C30 -70 44 -40 34 0C28 -8 18 -12 8 -10C6 -24 -2 -34 -14 -38C-28 -34 -42 -28 -48 -18Z';
const headbandFromSide = 'M-34 -62C-16 -78 10 -74 22 -40L26 -8L14 -10L10 -36C2 -58 -14 -62 -26 -50Z';
const curlsFromSide = [
  [-8, -66, 40],
  [36, -58, 38],
  [66, -24, 36],
  [70, 14, 34],
  [46, 42, 32],
  [14, 0, 40],
];

/** A whole person, standing in profile, looking left. The origin is the neck; the ground is at y = 342. */
export function personSide(who: Look, { leftArm = {}, rightArm = {}, ...face }: Pose = {}): Part {
  const [skin] = who.skin;
  const [top, topShade] = who.top;
  return {
    name: 'person',
    of: [
      arm('left', -3, -1, who, { shoulder: 4, ...leftArm }),
      { name: 'leftStep', x: 5, y: 140, turn: 5, scale: [-1, 1], of: leg(who) },
      { name: 'rightStep', x: 2, y: 140, turn: -2, scale: [-1, 1], of: leg(who) },
      inked(line, [{ d: 'M-12 -20L-14 12L12 12L14 -20Z', fill: skin }]),
      inked(line, [{ d: trunkFromSide, fill: top }]),
      { d: 'M-28 128C-12 134 14 134 31 128', stroke: topShade, width: 4 },
      arm('right', 1, -1, who, { shoulder: -4, ...rightArm }),
      personHeadSide(who, face),
    ],
  };
}
const trunkFromSide =
  'M-16 4C-4 0 8 0 18 4C32 14 36 40 33 70C30 100 34 124 34 142C16 150 -12 150 -30 142C-32 120 -28 104 -34 70C-38 40 -32 14 -16 4Z';
