import type { TextGroup } from './entries';

/** Names that differ by edition. */
export const Names = {
  '[name of app]': { English: 'ASL Ottel', allCountriesNeeded: true },
  '[app slogan]': { English: 'Learn American Sign Language', allCountriesNeeded: true },
  '[name of dog]': { English: 'Nila', allCountriesNeeded: true },
  '[name of women]': { English: 'Ottel', allCountriesNeeded: true },
} satisfies TextGroup;
