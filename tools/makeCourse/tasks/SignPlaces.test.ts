import { SignPlaces } from './SignPlaces';

const glosses = [
  ['IX-1 LIKE SWIM', 'IX-2 LIKE SWIM?', 'IX-1 SWIM GOOD', 'IX-3 SWIM HERE'],
  ['IX-1 LIKE DANCE', 'IX-2 LIKE DANCE?', 'IX-3 DANCE GOOD', 'DANCE, IX-1 LIKE'],
  ['IX-2 LIKE COFFEE?', 'COFFEE HOT', 'POSS-1 COFFEE GOOD', 'COFFEE, IX-2 WANT?'],
].flat();

test('what stands in the same places fits best, and what never stands between such neighbors does not fit', () => {
  const fitting = new SignPlaces(glosses).getFitting(['IX-2', 'LIKE', 'SWIM?'], 2);
  const signs = fitting.sort((one, other) => other.similarity - one.similarity).map(({ sign }) => sign);
  expect(signs).toEqual(['SWIM', 'DANCE', 'COFFEE']);
});
