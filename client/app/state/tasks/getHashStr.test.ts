import { getHashStr } from './getHashStr';

// Answers are counted under these texts on learners' devices.
test.each([
  ['abc', 4, '\u92a6#  '],
  ['', 4, '    '],
  ['abc', 0, ''],
  [['a', 1], 4, getHashStr('["a",1]', 4)],
])('the hash of %j with %i characters', (value, length, hash) => {
  expect(getHashStr(value, length)).toBe(hash);
});
