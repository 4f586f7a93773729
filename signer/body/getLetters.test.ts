import { getLetters } from './getLetters';

const getPalms = (word: string) =>
  getLetters(word).map((sign) => ([sign].flat()[0]!.axes[2][2] > 0 ? 'viewer' : 'signer'));

it.each([
  ['3', ['signer']],
  ['31', ['viewer', 'viewer']],
  ['1964', ['viewer', 'viewer', 'viewer', 'viewer']],
  ['M-I-A', ['viewer', 'viewer', 'viewer']],
])('shows the palms of %s as signers do', (word, palms) => {
  expect(getPalms(word)).toEqual(palms);
});
