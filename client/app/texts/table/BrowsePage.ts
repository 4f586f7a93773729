import type { TextGroup } from './entries';

export const BrowsePage = {
  Public: {},
  'My collections': {},
  Favorites: {},
  'Favourite collections': {},
  Collections: {},
  'User-made collections': {},
  'No sign or collection was found': {},
  'No sign was found': {},
  'No favorites to show': {},
} satisfies TextGroup;
