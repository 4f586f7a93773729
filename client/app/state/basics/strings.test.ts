import { removeCharsFromEnd } from './strings';

test('characters are cut from the end, and wrong arguments are refused', () => {
  expect(removeCharsFromEnd('WHAT?!', '?', '!')).toBe('WHAT');
  expect(() => removeCharsFromEnd('WHAT', '')).toThrow('ec14c791c3');
  expect(() => removeCharsFromEnd('WHAT', '?', '??')).toThrow('6feacdbb5b');
  expect(() => removeCharsFromEnd('WHAT', '?', '!', '.', ',', ';')).toThrow('0bffce8399');
});
