import { handShapes } from '../characters/hand';
import { nila, nilaHead, nilaMoods, nilaSide } from '../characters/nila';
import { ottel, people } from '../characters/people';
import {
  type Arm,
  type Look,
  moods,
  type Pose,
  person,
  personAbove,
  personSide,
  standing,
} from '../characters/person';
import { moved, union } from '../drawing/combine';
import { ellipse, polygon, roundedRect } from '../drawing/geometry';
import type { GradientName } from '../drawing/palette';
import { type Drawn, inked, type Part } from '../drawing/scene';
import { star } from '../icons/collectionPictures';
import { dogPortrait, personPortrait } from './portraits';
import {
  at,
  backdrop,
  book,
  bubble,
  closedBook,
  confetti,
  envelope,
  fire,
  graduationCap,
  log,
  love,
  phone,
  roundGlasses,
  shadow,
  sparkles,
  sprout,
  sunglasses,
  trophy,
} from './props';

const { open, loveYou, fist, point, thumbUp, flat } = handShapes;

/** Arms that many pictures need. */
const arms = {
  wave: { shoulder: 62, elbow: 92, hand: open },
  love: { shoulder: 58, elbow: 96, hand: loveYou },
  ask: { shoulder: 74, elbow: 80, hand: point },
  cheer: { shoulder: 138, elbow: 18, hand: open },
  pump: { shoulder: 70, elbow: 96, hand: fist },
  praise: { shoulder: 44, elbow: 92, wrist: -34, hand: thumbUp },
  shrug: { shoulder: 8, elbow: 122, wrist: 16, hand: open },
  hip: { shoulder: 64, elbow: -114, hand: fist, fromBack: true },
} satisfies Record<string, Arm>;

/** Somebody with their feet on the ground, at x. */
const stand = (x: number, who: Look, pose: Pose): Part => ({ x, y: standing(who), of: [person(who, pose)] });
const sit = (x: number, pose: Parameters<typeof nila>[0] = {}, size = 0.92): Part => ({
  x,
  y: -150 * size,
  scale: size,
  of: [nila(pose)],
});
const sitSide = (x: number, pose: Parameters<typeof nilaSide>[0] = {}, size = 0.92): Part => ({
  x,
  y: -150 * size,
  scale: size,
  of: [nilaSide(pose)],
});
const flipped = (x: number, of: Drawn[]): Part => ({ x, scale: [-1, 1], of });

const happy = moods.happy;
const joyful = moods.joyful;

const ground = (w: number, color: string): Drawn[] => [
  at(0, -200, [backdrop(w, 430, color)]),
  shadow(0, 4, w * 0.36),
];
const tint = { pink: '#FFE3EC', yellow: '#FFF1D2', blue: '#DDF4FA', green: '#DDF2EA', coral: '#FFE6DC' };

const medal = (metal: [string, string], ribbon: string): Drawn[] => [
  inked(5, [
    { d: 'M-62 -104L-18 -104L6 -18L-34 -6Z', fill: ribbon },
    { d: 'M62 -104L18 -104L-6 -18L34 -6Z', fill: ribbon },
  ]),
  inked(5, [{ d: ellipse(0, 30, 66), fill: metal[1] }]),
  { d: ellipse(0, 30, 52), fill: metal[0] },
  at(0, 66, [fire(0.72)]),
];

const card = (color: string): Drawn =>
  inked(4, [{ d: moved(roundedRect(-26, -34, 52, 68, 10), {}), fill: color }]);
const fan = (x: number, y: number): Part =>
  at(x, y, [
    at(-30, 6, [card('#4BC7E6')], { turn: -18 }),
    at(0, 0, [card('#43BB96')]),
    at(30, 6, [card('#FFAC11')], { turn: 18 }),
  ]);

const magnifier: Drawn[] = [
  { d: 'M26 26L58 58', stroke: '#1F2B3A', width: 24 },
  { d: 'M30 30L58 58', stroke: '#FFAC11', width: 13 },
  inked(5, [{ d: ellipse(0, 0, 40), fill: '#4BC7E6' }]),
  { d: ellipse(0, 0, 29), fill: '#E6F8FC' },
  { d: 'M-16 -6C-14 -14 -8 -18 0 -19', stroke: '#FFFFFF', width: 6 },
];

const treasureChest: Drawn[] = [
  shadow(0, 66, 130),
  at(0, -64, [
    sparkles([
      [-70, -40, 18],
      [0, -76, 26, '#FF6B9C'],
      [76, -46, 20, '#4BC7E6'],
    ]),
  ]),
  inked(5, [{ d: 'M-96 -34C-100 -92 -70 -104 0 -104C70 -104 100 -92 96 -34Z', fill: '#A8744A' }]),
  { d: 'M-80 -38C-82 -78 -60 -88 0 -88C60 -88 82 -78 80 -38Z', fill: '#7B4F30' },
  inked(
    5,
    [-66, -36, -4, 30, 62].map(
      (x, i): Drawn => ({ d: ellipse(x, -30 - (i % 2) * 12, 24), fill: i % 2 ? '#FFAC11' : '#FFCC66' }),
    ),
  ),
  { d: star(-4, -32, 11), fill: '#FFFFFF' },
  inked(5, [{ d: roundedRect(-100, -20, 200, 88, 12), fill: '#B98255' }]),
  { d: 'M-100 12L100 12', stroke: '#8D5E3B', width: 6 },
  inked(5, [{ d: roundedRect(-22, -30, 44, 44, 9), fill: '#FFAC11' }]),
  { d: union(ellipse(0, -12, 6), roundedRect(-3, -12, 6, 16, 2)), fill: '#1F2B3A' },
];

const schoolBuilding: Drawn[] = [
  inked(5, [{ d: roundedRect(-112, -70, 224, 112, 6), fill: '#FFCC66' }]),
  inked(5, [
    {
      d: polygon('0 -140, 58 -88, 50 42, -50 42, -58 -88', 6),
      fill: '#FF7853',
    },
  ]),
  inked(4, [{ d: ellipse(0, -78, 17), fill: '#FFFFFF' }]),
  { d: 'M0 -88L0 -78L7 -74', stroke: '#1F2B3A', width: 4 },
  inked(4, [{ d: 'M-20 42L-20 -8C-20 -28 20 -28 20 -8L20 42Z', fill: '#3D6B9E' }]),
  ...[-94, 66].map((x): Drawn => inked(4, [{ d: roundedRect(x, -44, 28, 34, 5), fill: '#DDF4FA' }])),
  { d: 'M0 -140L0 -176', stroke: '#1F2B3A', width: 5 },
  inked(4, [{ d: 'M2 -176L38 -166L2 -154Z', fill: '#43BB96' }]),
];

const { father, son, daughter, friend, colleague, student, teacher, grandmother, neighbour, runner } = people;
const everybody: Look[] = [
  ottel,
  colleague,
  student,
  father,
  neighbour,
  teacher,
  grandmother,
  runner,
  friend,
  son,
  daughter,
];
const tops: Look['top'][] = [
  ['#4BC7E6', '#2FA9C9'],
  ['#FFAC11', '#E8950A'],
  ['#43BB96', '#2E9C7A'],
  ['#FF7853', '#E35F3B'],
  ['#FF6B9C', '#E5527F'],
];
/** As many as a long strip needs: the same people come again in other clothes. */
const crowd = (count: number): Look[] =>
  Array.from({ length: count }, (_, i) => ({
    ...everybody[(i * 4) % everybody.length],
    top: tops[(i * 2) % tops.length],
  }));
const crowdMoods = [moods.happy, moods.neutral, moods.joyful, moods.neutral];

const family = (parent: Look, child: Look): Drawn[] => [
  ...ground(560, tint.yellow),
  stand(-84, parent, { ...happy, look: [0.7, 0.6], rightArm: arms.love, leftArm: {} }),
  stand(110, child, { ...joyful, tilt: 4, leftArm: arms.love }),
  at(20, -440, [love(1.1)]),
];

/** A long strip of heads and shoulders, 3269 by 168. */
export const headLine: Drawn[] = crowd(23).map((who, i) => ({
  x: 71 + i * 142.13,
  y: 128,
  scale: 0.7,
  of: [personAbove({ ...who, isChild: false }, { ...crowdMoods[i % 4], tilt: [-3, 0, 4, 0][i % 4] })],
}));

/** Pictures of people, of Ottel and Nila together, and whole scenes, by asset id. */
export const scenes: Record<string, Drawn[]> = {
  OttelQuestion_PreAnswer: [
    person(ottel, {
      ...moods.curious,
      look: [-0.6, -0.5],
      tilt: -4,
      leftArm: arms.ask,
      rightArm: arms.hip,
    }),
  ],
  OttelQuestion_Correct1: [person(ottel, { ...joyful, leftArm: arms.cheer, rightArm: arms.cheer })],
  OttelQuestion_Correct2: [person(ottel, { ...happy, leftArm: arms.love, rightArm: arms.hip })],
  OttelQuestion_Wrong: [person(ottel, { ...moods.sad, tilt: 5, leftArm: arms.shrug, rightArm: arms.shrug })],

  Illustration_DogAndWoman_WaveAndSparkles: [
    ...ground(620, tint.yellow),
    sparkles([
      [-210, -420, 26],
      [232, -380, 32, '#FF6B9C'],
      [-236, -250, 16, '#4BC7E6'],
      [190, -470, 14, '#43BB96'],
    ]),
    stand(-70, ottel, { ...happy, leftArm: arms.wave }),
    sit(128, { ...nilaMoods.happy, rightLeg: [72, -92] }),
  ],
  AONB_MotherAndSon: family(ottel, son),
  AONB_FatherAndDaughter: family(father, daughter),
  AONB_Welcome_A: [
    ...ground(640, tint.blue),
    stand(-110, ottel, { ...happy, leftArm: arms.wave }),
    stand(120, friend, { ...happy, rightArm: arms.wave }),
    sit(4, nilaMoods.joyful, 0.72),
  ],
  AONB_Welcome_B: [
    ...ground(600, tint.pink),
    stand(0, ottel, { ...joyful, leftArm: arms.love, rightArm: arms.love }),
    at(-160, -430, [love(1.2)], { turn: -12 }),
    at(170, -400, [love(0.9)], { turn: 14 }),
  ],
  AONB_Welcome_C: [
    ...ground(640, tint.green),
    at(-240, -400, [confetti(480, 340, 26, 17)]),
    sit(0, { ...nilaMoods.joyful, leftLeg: [72, -92], rightLeg: [72, -92] }, 1.3),
  ],
  WelcomePage_MainIllustration: [
    ...ground(700, tint.yellow),
    stand(-190, father, { ...happy, leftArm: arms.wave }),
    stand(0, ottel, { ...happy, rightArm: arms.love }),
    stand(190, student, { ...happy, rightArm: arms.wave }),
    sit(96, nilaMoods.happy, 0.6),
  ],
  FrontPageIllustration_1424by718: [
    at(0, -210, [backdrop(1300, 480, tint.blue)]),
    shadow(0, 4, 520),
    ...[neighbour, father, ottel, teacher, friend, colleague].map((who, i) =>
      stand(-480 + i * 190, who, {
        ...(i % 2 ? happy : joyful),
        tilt: 0,
        ...(i === 0 && { leftArm: arms.wave }),
        ...(i === 2 && { leftArm: arms.love }),
        ...(i === 5 && { rightArm: arms.wave }),
      }),
    ),
    sit(-385, nilaMoods.happy, 0.64),
    stand(385, daughter, { ...happy, rightArm: arms.cheer }),
  ],
  FinishedScreen_MainIllustration: [
    ...ground(640, tint.yellow),
    at(-300, -520, [confetti(600, 420, 40, 17)]),
    stand(-90, ottel, { ...joyful, leftArm: arms.cheer, rightArm: arms.cheer }),
    sit(150, { ...nilaMoods.joyful, rightLeg: [112, -30], leftLeg: [112, -30] }),
  ],
  LetsAuthenticatePage_MainIllustration: [
    ...ground(560, tint.blue),
    sit(-40, { ...nilaMoods.happy, rightLeg: [74, -60] }, 1.15),
    at(
      156,
      -180,
      [
        phone([
          at(0, -24, [{ d: ellipse(0, 0, 22), fill: '#FFCC66' }]),
          { d: roundedRect(-26, 14, 52, 9, 4), fill: '#4BC7E6' },
          { d: roundedRect(-26, 32, 52, 9, 4), fill: '#DDF4FA' },
        ]),
      ],
      { turn: 8 },
    ),
  ],
  DictionaryPage_MainIllustration: [
    ...ground(600, tint.green),
    at(-30, -20, [closedBook('#FF6B9C', 190, 34)]),
    at(-22, -54, [closedBook('#FFAC11', 170, 34)]),
    at(-34, -88, [closedBook('#4BC7E6', 180, 34)]),
    at(-30, -106, [sit(0, nilaMoods.curious, 0.9)]),
    at(176, -110, magnifier, { scale: 1.5 }),
  ],
  ChooseRepetitionTypePage_MainIllustration: [
    ...ground(600, tint.pink),
    sit(0, { ...nilaMoods.happy, leftLeg: [72, -92], rightLeg: [72, -92] }, 1.1),
    fan(-176, -110),
    fan(176, -110),
  ],
  ShareNudgePage_MainIllustration: [
    ...ground(640, tint.pink),
    stand(-120, ottel, { ...happy, rightArm: { shoulder: 40, elbow: 84, hand: flat } }),
    stand(130, friend, { ...joyful, leftArm: { shoulder: 40, elbow: 84, hand: flat } }),
    at(6, -262, [love(1.9)]),
    at(-8, -520, [love(1)], { turn: -12 }),
    at(36, -462, [love(0.7)], { turn: 14 }),
  ],
  ThanksForTheFeedbackDialogueScreen_MainIllustration: [
    ...ground(540, tint.blue),
    sit(0, { ...nilaMoods.joyful, leftLeg: [86, -60], rightLeg: [86, -60] }, 1.15),
    at(0, -118, [envelope()], { scale: 1.3 }),
    at(0, -112, [love(0.9)]),
  ],
  AnUncategorizedIllustration3: [
    ...ground(560, tint.coral),
    sit(-80, nilaMoods.happy),
    at(130, -10, [sprout()], { scale: 1.8 }),
  ],
  HomePage_TreasureChest: treasureChest,
  school_building_active: schoolBuilding,

  Streak_NilaOttelCampfire: [
    ...ground(700, '#FFE9CF'),
    {
      x: -230,
      y: standing(ottel),
      of: [
        flipped(0, [
          personSide(ottel, {
            ...happy,
            leftArm: { shoulder: 30, elbow: 64, hand: open },
            rightArm: { shoulder: 24, elbow: 50, hand: open },
          }),
        ]),
      ],
    },
    at(0, -16, [log(-18, 0, 12), log(18, 0, -12)]),
    at(0, -22, [fire(1.5)]),
    sitSide(196, { mouth: 'open', eyes: -1 }),
    sparkles([
      [-70, -260, 14],
      [60, -300, 18, '#FF7853'],
      [110, -240, 10, '#FFAC11'],
    ]),
  ],
  Streak_NilaOttelSunglasses: [
    ...ground(640, tint.blue),
    stand(-90, ottel, { ...happy, leftArm: arms.hip, rightArm: arms.praise }),
    { x: -90, y: standing(ottel) - 66, of: [sunglasses(98)] },
    sit(140, nilaMoods.happy),
    { x: 140, y: -150 * 0.92 - 70, scale: 0.92, of: [sunglasses(130)] },
  ],
  Streak_StreakIsBorn: [
    ...ground(600, '#FFE9CF'),
    at(-120, -6, [fire(1.4)]),
    sitSide(110, { mouth: 'open', look: [-0.6, 0.3] }, 1.1),
  ],
  Streak_StreakIsGrowing: [
    ...ground(640, '#FFE9CF'),
    at(-190, -6, [fire(0.8)]),
    at(-70, -6, [fire(1.3)]),
    at(80, -6, [fire(2)]),
    sit(230, nilaMoods.joyful, 0.7),
  ],
  Streak_NilaExcited: [
    ...ground(600, tint.yellow),
    at(-260, -400, [confetti(520, 380, 34, 17)]),
    sit(0, { ...nilaMoods.joyful, leftLeg: [112, -30], rightLeg: [112, -30] }, 1.3),
  ],
  Streak_Football: [
    ...ground(620, tint.green),
    sitSide(80, { mouth: 'open' }, 1.1),
    at(-120, -46, [football()]),
  ],
  Streak_Bike: [
    ...ground(680, tint.blue),
    at(0, -74, [bike()]),
    at(22, -290, [
      {
        scale: 0.8,
        of: [
          personSide(ottel, {
            ...happy,
            leftArm: { shoulder: 58, elbow: 14, hand: fist },
            rightArm: { shoulder: 52, elbow: 14, hand: fist },
          }),
        ],
      },
    ]),
  ],
  StreakFlameIllustration_Red: [at(0, 0, [fire(2)])],
  StreakMilestoneIllustration_Bronze: medal(['#E8A36B', '#C9814A'], '#FF7853'),
  StreakMilestoneIllustration_Silver: medal(['#E3E8ED', '#BCC5CF'], '#4BC7E6'),
  StreakMilestoneIllustration_Gold: medal(['#FFD77F', '#FFAC11'], '#FF6B9C'),
  StreakFreeze_SnowUncovered: [
    at(0, -100, [backdrop(400, 300, tint.blue)]),
    at(0, -6, [fire(1.5)]),
    inked(5, [
      {
        d: 'M-150 6C-146 -24 -110 -34 -84 -22C-70 -52 -26 -48 -16 -22C6 -44 52 -40 60 -16C90 -34 146 -20 150 6C120 22 -120 22 -150 6Z',
        fill: '#FFFFFF',
      },
    ]),
    ...[
      [-110, -150],
      [104, -170],
      [-66, -214],
      [130, -90],
    ].map(
      ([x, y]): Drawn => ({
        d: `M${x - 12} ${y}L${x + 12} ${y}M${x - 6} ${y - 10}L${x + 6} ${y + 10}M${x + 6} ${y - 10}L${x - 6} ${y + 10}`,
        stroke: '#4BC7E6',
        width: 5,
      }),
    ),
  ],

  MultiUse_HappyFace: [nilaHead(nilaMoods.happy)],
  MultiUse_SadFace: [nilaHead(nilaMoods.sad)],
  MultiUse_HappyFaceAndSparkles: [
    nilaHead(nilaMoods.joyful),
    sparkles([
      [-150, -150, 28],
      [146, -156, 34, '#FF6B9C'],
      [-128, 20, 16, '#4BC7E6'],
      [132, 16, 20, '#43BB96'],
    ]),
  ],
  MultiUse_SadFaceAndSparkles: [
    nilaHead(nilaMoods.sad),
    sparkles([
      [-130, -160, 28],
      [128, -160, 34, '#FF6B9C'],
      [-124, 20, 16, '#4BC7E6'],
      [124, 16, 20, '#43BB96'],
    ]),
  ],

  PeopleLine_standard: [
    shadow(560, 4, 620),
    ...[colleague, ottel, father, student, grandmother, teacher, friend].map((who, i) =>
      stand(i * 190, who, crowdMoods[i % 4]),
    ),
  ],
  PeopleLine_fem: [
    shadow(560, 4, 620),
    ...[neighbour, ottel, student, runner, friend, grandmother, daughter].map((who, i) =>
      stand(i * 190, who, crowdMoods[i % 4]),
    ),
  ],
  OnbTeacherCircles_US: [teacher, ottel, neighbour].map((who, i) => ({
    x: i * 180,
    y: i === 1 ? -26 : 0,
    scale: i === 1 ? 1.16 : 1,
    of: personPortrait(who, { ...happy, tilt: 0 }, (['blue', 'orange', 'green'] as const)[i]),
  })),
  JoinClassroom_Faces: [student, colleague, runner, friend].map((who, i) => ({
    x: i * 150,
    of: [
      { d: ellipse(0, 0, 108), fill: '#FFFFFF' },
      ...personPortrait(
        who,
        { ...happy, tilt: 0 },
        (['pink', 'blue', 'orange', 'green'] as GradientName[])[i],
      ),
    ],
  })),
  LogInPage_HeaderIcon: dogPortrait('happy'),
  OnbFaceOpenSmileTiltedRight: [nilaHead({ ...nilaMoods.happy, tilt: 14 })],

  // Between the exercises: joy, a harder task, a word of cheer, a look back.
  Flow_Cel1: [
    at(-230, -420, [confetti(460, 420, 30, 17)]),
    sit(0, { ...nilaMoods.joyful, leftLeg: [112, -30], rightLeg: [112, -30] }, 1.2),
  ],
  Flow_Cel2: [stand(0, ottel, { ...joyful, leftArm: arms.cheer, rightArm: arms.cheer })],
  Flow_Cel3: [sit(-70, nilaMoods.happy), at(110, -70, [trophy()], { scale: 1.3 })],
  Flow_Cel4: [stand(0, ottel, { ...happy, leftArm: arms.love }), at(140, -400, [love(1.1)])],
  Flow_Cel5: [
    sit(0, nilaMoods.joyful, 1.1),
    sparkles([
      [-170, -300, 26],
      [176, -290, 34, '#FF6B9C'],
      [-176, -150, 16, '#4BC7E6'],
    ]),
  ],
  Flow_Cel6: [stand(-80, ottel, { ...joyful, rightArm: arms.praise }), sit(130, nilaMoods.happy)],
  Flow_Cel7: [stand(0, teacher, { ...happy, rightArm: arms.praise })],
  Flow_Cel8: [
    at(-230, -470, [confetti(460, 420, 30, 17)]),
    stand(0, friend, { ...joyful, leftArm: arms.cheer, rightArm: arms.cheer }),
  ],
  Flow_Cel9: [
    stand(-90, father, { ...happy, rightArm: arms.cheer }),
    stand(90, daughter, { ...joyful, leftArm: arms.cheer }),
  ],
  Flow_Cel10: [sit(0, { ...nilaMoods.happy, rightLeg: [72, -92] }, 1.1), at(0, -312, [graduationCap()])],
  Flow_Cel11: [stand(0, student, { ...happy, leftArm: arms.love, rightArm: arms.love })],
  Flow_Challenge1: [stand(0, ottel, { ...happy, brows: [6, -10], leftArm: arms.pump, rightArm: arms.pump })],
  Flow_Challenge2: [sitSide(60, { mouth: 'open', brows: -10 }), at(-130, -10, [fire(1.1)])],
  Flow_Challenge3: [sit(0, { ...nilaMoods.happy, brows: -10 }, 1.1), at(0, -249, [roundGlasses(36, 26)])],
  Flow_Challenge4: [stand(0, runner, { ...happy, leftArm: arms.pump, rightArm: arms.hip })],
  Flow_Pep1: [stand(0, ottel, { ...happy, rightArm: arms.praise })],
  Flow_Pep2: [sit(0, nilaMoods.happy), at(150, -290, [bubble(120, 76, '#FFFFFF'), love(0.9)])],
  Flow_Pep3: [stand(-70, ottel, { ...happy, leftArm: arms.wave }), sit(120, nilaMoods.joyful)],
  Flow_Rep1: [
    sit(0, { ...nilaMoods.neutral, look: [0, 1] }, 1.1),
    at(0, -64, [book('blue')], { scale: 1.2 }),
  ],
  Flow_Rep2: [sit(0, nilaMoods.curious, 1.1), fan(-150, -90)],
};

function football(): Part {
  return {
    name: 'ball',
    of: [
      inked(5, [{ d: ellipse(0, 0, 44), fill: '#FFFFFF' }]),
      {
        d: polygon('0 -16, 15 -5, 9 13, -9 13, -15 -5', 2),
        fill: '#1F2B3A',
      },
      {
        d: 'M0 -16L0 -40M15 -5L38 -14M9 13L24 34M-9 13L-24 34M-15 -5L-38 -14',
        stroke: '#1F2B3A',
        width: 4.5,
      },
    ],
  };
}

function bike(): Part {
  const wheel = (x: number): Drawn[] => [
    { d: ellipse(x, 0, 66), stroke: '#1F2B3A', width: 14 },
    {
      d: `M${x - 60} 0L${x + 60} 0M${x} -60L${x} 60M${x - 42} -42L${x + 42} 42M${x + 42} -42L${x - 42} 42`,
      stroke: '#C9CDD3',
      width: 3,
    },
  ];
  const frame =
    'M-130 0L-96 -112L30 -92L4 0L-90 -92M30 -92L120 0L4 0M-96 -112L-104 -138L-136 -140M30 -92L34 -112';
  return {
    name: 'bike',
    of: [
      ...wheel(-130),
      ...wheel(120),
      { d: frame, stroke: '#1F2B3A', width: 19 },
      { d: frame, stroke: '#FF6B9C', width: 9 },
      { d: 'M14 -116L58 -116', stroke: '#1F2B3A', width: 15 },
    ],
  };
}
