import { getUnzoomedHeight } from './getUnzoomedHeight';

test.each([
  ['Firefox at 100%', [1920, 954, 1920, 1040], true, 1040],
  ['Firefox at 150%', [1280, 636, 1280, 693], true, 1040],
  ['Firefox at 200%', [960, 477, 960, 520], true, 1040],
  ['Firefox on the full screen', [1920, 1080, 1920, 1080], true, 1080],
  ['Firefox with its tabs at the side', [1870, 996, 1920, 1040], true, 1040],
  ['another browser at 90%', [2133, 1059, 1920, 1040], false, 1040],
])('%s', (_, [innerWidth, innerHeight, outerWidth, outerHeight], isFirefox, expected) => {
  const size = { innerWidth, innerHeight, outerWidth, outerHeight } as Window;
  expect(Math.abs(getUnzoomedHeight(size, isFirefox) / expected - 1)).toBeLessThan(0.02);
});
