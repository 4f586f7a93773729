import type { Drawn } from '../drawing/scene';
import type { HairStyle } from './hair';
import type { HandShape } from './hand';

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
