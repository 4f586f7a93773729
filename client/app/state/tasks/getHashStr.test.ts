import { getHashStr } from './getHashStr';

// Don't change these hashes: learners' answers are stored under them.
test.each([
  ['abc', 4, '\u92a6#  '],
  ['', 4, '    '],
  ['abc', 0, ''],
  [['a', 1], 4, getHashStr('["a",1]', 4)],
])('the hash of %j with %i characters', (value, length, hash) => {
  expect(getHashStr(value, length)).toBe(hash);
});
