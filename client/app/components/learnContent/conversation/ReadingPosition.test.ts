import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { cw } from '@/layout/units';
import { ReadingPosition } from './ReadingPosition';

function scrollTo(position: ReadingPosition, y: number): void {
  const nativeEvent = {
    contentOffset: { y },
    contentSize: { height: 2000 },
    layoutMeasurement: { height: 600 },
  };
  position.rememberScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>);
}

test('the signs being looked at stay in view when the captions above them come or go', () => {
  const position = new ReadingPosition();
  for (const moved of [0, 50]) {
    for (const index of [0, 1, 2, 3]) position.rememberStep(index, index * (400 + moved));
  }
  expect(position.getOffsetAfterCaptionsChanged(true)).toBeUndefined();

  scrollTo(position, 850);
  const heightOfTwoCaptions = 2 * 0.22 * cw();
  expect(position.getOffsetAfterCaptionsChanged(true)).toBeCloseTo(850 + heightOfTwoCaptions);
  expect(position.getOffsetAfterCaptionsChanged(false)).toBeCloseTo(850 - heightOfTwoCaptions);
});

test.each([
  [1390, true],
  [1389, false],
])('at %s of 1400 pixels the learner is at the end: %s', (offset, isAtEnd) => {
  const position = new ReadingPosition();
  expect(position.getIfAtEnd()).toBe(true);
  scrollTo(position, offset);
  expect(position.getIfAtEnd()).toBe(isAtEnd);
});
