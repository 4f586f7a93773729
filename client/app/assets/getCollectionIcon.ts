import { editionData } from '@/state/core/editionData';
import FourLetters from './collectionIconSources/FourLetters.generated';
import ManyLetters from './collectionIconSources/ManyLetters.generated';
import ThreeLetters from './collectionIconSources/ThreeLetters.generated';
import TwoLetters from './collectionIconSources/TwoLetters.generated';
import { collectionIcons, type PictureSource } from './collectionIcons';
import School from './iconSvgSources/School.generated';
import Travel_and_holidays from './iconSvgSources/Travel_and_holidays.generated';

type Overrides = Record<string, () => PictureSource>;

/** Pictures of single collections, which override their icon names. */
const everywhere: Overrides = {
  School: () => collectionIcons.YellowBus,
  School_Subjects: () => School,
  'Travel_&_Holidays': () => Travel_and_holidays,
  'Fingerspelling_Practice_(2_letters)': () => TwoLetters,
  'Fingerspelling_Practice_(3_letters)': () => ThreeLetters,
  'Fingerspelling_Practice_(4_letters)': () => FourLetters,
  'Fingerspelling_Practice_(5+_letters)': () => ManyLetters,
};

/** Overrides for the edition of a single country. */
const byCountry: Record<string, Overrides> = {};

// Maps, because ids and icon names also come from the server, and an object has a "constructor"
const iconsByName = new Map<string, PictureSource>(Object.entries(collectionIcons));
export const collectionIconByCollectionId: ReadonlyMap<string, () => PictureSource> = new Map(
  Object.entries({ ...everywhere, ...byCountry[editionData.mainCountry] }),
);

/** Returns a collection's own picture, or that of its icon name, or the default: fanned cards. */
export function getCollectionIcon(collectionId?: string, iconName?: string): PictureSource {
  const getOwn = collectionIconByCollectionId.get(String(collectionId ?? '').trim());
  return getOwn?.() ?? iconsByName.get(String(iconName ?? '').trim()) ?? collectionIcons.Cards;
}

globalThis.getCollectionIcon = getCollectionIcon;
globalThis.collectionIcons = collectionIcons;
