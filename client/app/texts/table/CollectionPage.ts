import type { TextGroup } from './entries';

export const CollectionPage = {
  'New collection': {},
  'Add [add sign]': { English: 'Add' },
  'Speed [sign speed]': { English: 'Speed' },
  '1 sign': {},
  '[n] signs (more than one)': { English: (count: number) => `${count} signs` },
} satisfies TextGroup;
