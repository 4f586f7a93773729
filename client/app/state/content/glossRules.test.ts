import {
  cleanGlossStr,
  foldTrailingPunctTokens,
  getIfLooksLikeFingerspelling,
  normalizeGlossToken,
  removePeriodIfSingleSentence,
} from './glossRules';

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['M-I-A', true],
  ['L-E-O K-I-M', true],
  ['M-I-A 7', true],
  ['M-I-A  K-I-M', true],
  ['MIA', false],
  ['M-i-a', false],
  ['M-I-A-', false],
  ['M', false],
  ['7 8', false],
  ['M-I-A sings', false],
  ['T-shirt', false],
])('"%s" is fingerspelled: %s', (text, expected) => {
  expect(getIfLooksLikeFingerspelling(text)).toBe(expected);
});

test.each([
  [' ME  #NAME (down) ', 'ME  #NAME (down)'],
  ['(2h: both) ME  #NAME (down)', 'ME NAME'],
  ['ME (big) LIKE (nod: yes)', 'ME (big) LIKE'],
])('the gloss "%s" is shown as "%s"', (text, expected) => {
  expect(cleanGlossStr(text)).toBe(expected);
});

test('a full stop is left out after a single sentence only', () => {
  expect(['I sign.', 'Really? I sign.', 'Stop!', '.'].map(removePeriodIfSingleSentence)).toEqual([
    'I sign',
    'Really? I sign.',
    'Stop!',
    '',
  ]);
});

test('punctuation belongs to the sign before it', () => {
  expect(foldTrailingPunctTokens(['?', 'YOU', 'DEAF', '?'])).toEqual(['?', 'YOU', 'DEAF ?']);
  expect(['DEAF ?', 'DEAF?!', '?', 'DEAF'].map(normalizeGlossToken)).toEqual(['DEAF', 'DEAF', '', 'DEAF']);
});
