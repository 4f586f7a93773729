import type { ImageHandle } from './assetEntry';

// biome-ignore format: a list to skim
const names = [
  'Alert', 'Alphabet', 'Apple', 'Bag', 'Ball', 'Basket', 'Bear', 'BlueCar', 'BlueHands', 'BluePalette',
  'Box', 'Butterfly', 'Camera', 'Cards', 'Chemistry', 'Chores', 'Cinema', 'Clip', 'Clock', 'Croissant',
  'Doctor', 'Doughnut', 'Envelope', 'Exercise', 'Fire', 'Fish', 'Frame', 'Function', 'Furniture', 'Ghost',
  'GraduationHat', 'Hearts', 'Home', 'Home2', 'Horsey', 'HotelService', 'HouseHill', 'Hug', 'Inkpen',
  'July4', 'Leaf', 'LongDistance', 'Mirror', 'Moon', 'Moustache', 'Movie', 'Numbers', 'Paper', 'Party',
  'Pawprint', 'Peach', 'Pencil', 'Pills', 'Pin', 'PinkCar', 'PinkHands', 'PinkHouse', 'PinkPalette',
  'PinkWaving', 'Pot', 'Prescription', 'Question', 'Rain', 'Shapes', 'Snow', 'Spiral', 'Suit', 'Suitcase',
  'Sun', 'Tag', 'Teacup', 'Tent', 'Toast', 'Tomato', 'Tree', 'Vase', 'Wind', 'Work', 'YellowBus',
  'YellowCar', 'YellowHouse', 'YellowWaving',
] as const;
const states = ['active', 'default', 'locked'] as const;

type ModuleIconId = `moduleIcon_${(typeof names)[number]}_${(typeof states)[number]}`;

const entry = {
  w: 100,
  h: 100,
  s: (): ImageHandle => require('./moduleIcons/uncompressed/_placeholder.webp'),
};

/** Placeholders, three per icon name: modules are drawn with `collectionIcons`. */
export const moduleIcons = Object.fromEntries(
  names.flatMap((name) => states.map((state) => [`moduleIcon_${name}_${state}`, entry])),
) as Record<ModuleIconId, typeof entry>;
