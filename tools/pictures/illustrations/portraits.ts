import { nilaHead, nilaMoods } from '../characters/nila';
import { ottel } from '../characters/people';
import { type Look, moods, type Pose, personAbove } from '../characters/person';
import { ellipse } from '../drawing/geometry';
import { type GradientName, gradient, sky } from '../drawing/palette';
import type { Drawn } from '../drawing/scene';

const disc = ellipse(0, 0, 100);

/** Somebody in a round window, from the shoulders up. */
export const portrait = (of: Drawn[], color: GradientName | 'sky'): Drawn[] => [
  { d: disc, fill: color === 'sky' ? sky([0, -100], [0, 100]) : gradient(color, [-80, -90], [70, 110]) },
  { clip: disc, of },
];

const dog = (mood: keyof typeof nilaMoods): Drawn[] =>
  portrait([{ y: 74, scale: 0.78, of: [nilaHead({ ...nilaMoods[mood], tilt: 0 })] }], 'sky');

export const personPortrait = (who: Look, pose: Pose, color: GradientName): Drawn[] =>
  portrait([{ y: 60, scale: 0.87, of: [personAbove(who, pose)] }], color);

export const portraits: Record<string, Drawn[]> = {
  Illustration_ChatLessonBead_DogNormal: dog('neutral'),
  Illustration_ChatLessonBead_DogHappy: dog('happy'),
  Illustration_ChatLessonBead_DogSad: dog('sad'),
  Illustration_ChatLessonBead_WomanNormal: personPortrait(ottel, moods.neutral as Pose, 'orange'),
  Illustration_ChatLessonBead_WomanHappy: personPortrait(ottel, moods.happy as Pose, 'orange'),
  Illustration_ChatLessonBead_WomanSad: personPortrait(ottel, moods.sad as Pose, 'orange'),
};
