import { assets } from './assets';
import { collectionIcons } from './collectionIcons';
import { getCollectionIcon } from './getCollectionIcon';

test.each([
  ['School', 'Clip', 'YellowBus'],
  [' School ', undefined, 'YellowBus'],
  ['school', 'Clip', 'Clip'],
  [undefined, ' Apple ', 'Apple'],
  [undefined, 'apple', 'Cards'],
  ['Ab3dE6gH9', undefined, 'Cards'],
  ['constructor', 'toString', 'Cards'],
] as const)('collection %p with the icon name %p shows %s', (id, iconName, shown) => {
  expect(getCollectionIcon(id, iconName)).toBe(collectionIcons[shown]);
});

test('some collections share the picture of a screen', () => {
  expect(getCollectionIcon('School_Subjects', 'Function')).toBe(assets.get('School'));
  expect(getCollectionIcon('Travel_&_Holidays', 'YellowBus')).toBe(assets.get('Travel_and_holidays'));
  expect(collectionIcons.Shop).toBe(collectionIcons.ShoppingCart);
  expect(Object.keys(collectionIcons)).toHaveLength(84);
});
