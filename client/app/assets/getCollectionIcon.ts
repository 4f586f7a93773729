import { editionData } from '@/state/core/editionData';
import FourLetters from './collectionIconSources/FourLetters.generated';
import ManyLetters from './collectionIconSources/ManyLetters.generated';
import ThreeLetters from './collectionIconSources/ThreeLetters.generated';
import TwoLetters from './collectionIconSources/TwoLetters.generated';
import { collectionIcons, type PictureSource } from './collectionIcons';
import School from './iconSvgSources/School.generated';
import Travel_and_holidays from './iconSvgSources/Travel_and_holidays.generated';

type Overrides = Record<string, () => PictureSource>;

/** Pictures of single collections, in place of that of their icon name. */
const everywhere: Overrides = {
  School: () => collectionIcons.YellowBus,
  School_Subjects: () => School,
  'Travel_&_Holidays': () => Travel_and_holidays,
  'Fingerspelling_Practice_(2_letters)': () => TwoLetters,
  'Fingerspelling_Practice_(3_letters)': () => ThreeLetters,
  'Fingerspelling_Practice_(4_letters)': () => FourLetters,
  'Fingerspelling_Practice_(5+_letters)': () => ManyLetters,
};

/** Further ones of a single country's edition, by its main country. */
const byCountry: Record<string, Overrides> = {};

// Maps, because ids and icon names also come from the server: "constructor" is not an icon.
const iconsByName = new Map<string, PictureSource>(Object.entries(collectionIcons));
export const collectionIconByCollectionId: ReadonlyMap<string, () => PictureSource> = new Map(
  Object.entries({ ...everywhere, ...byCountry[editionData.mainCountry] }),
);

/** The picture of a collection: its own, else that of its icon name, else the fanned cards. */
export function getCollectionIcon(collectionId?: string, iconName?: string): PictureSource {
  const getOwn = collectionIconByCollectionId.get(String(collectionId ?? '').trim());
  return getOwn?.() ?? iconsByName.get(String(iconName ?? '').trim()) ?? collectionIcons.Cards;
}

globalThis.getCollectionIcon = getCollectionIcon;
globalThis.collectionIcons = collectionIcons;
