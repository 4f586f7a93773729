import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { applyMove, calculateMovesToCorrectAnswer } from './boxMoves';
import { type Drag, dropWord, getIfClick, moveDrag, startDrag } from './dragging';
import { getSlotPosition, layOutOrderingRow, rowParams } from './rows';
import { getScale, SentenceBuilder } from './SentenceBuilder';
import { getBoxWidth } from './wordSet';

const target = ['MY', 'SIGN', 'NAME'];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the row is centred, and a hole makes room in it', () => {
  const [my, sign] = [getBoxWidth('MY'), getBoxWidth('SIGN')];
  const start = (rowParams.width - my - 8 - sign) / 2;
  const { words, holes } = layOutOrderingRow(['MY', 'SIGN']);
  expect(words.map(({ x }) => x)).toEqual([start, start + my + 8]);
  expect(holes.map(({ x }) => x)).toEqual([start, start + my + 8, start + my + 8 + sign]);
  expect(layOutOrderingRow([]).holes.map(({ x }) => x)).toEqual([300]);

  const opened = layOutOrderingRow(['MY', 'SIGN'], { index: 1, width: 50 });
  const shift = (50 + 8) / 2;
  expect(opened.words.map(({ x }) => x)).toEqual([start - shift, start + my + 8 + shift]);
  expect(opened.holes[1]!.x).toBe(start - shift + my + 8);
});

/** Drags the word's centre to this distance from the position of the row's first word. */
function dragOver(drag: Drag, x: number, y: number): Drag {
  const rowBottom = layOutOrderingRow([]).holes[0]!.y + getBoxHeight();
  const position = { x: 300 + x - getBoxWidth(drag.word) / 2, y: rowBottom + y - getBoxHeight() / 2 };
  return moveDrag(drag, position, []);
}
const getBoxHeight = () => getSlotPosition('MY').y - layOutOrderingRow([]).holes[0]!.y - 80 - 20;

test('a hole opens for a word that stays near it, and stays open for small movements', () => {
  const drag = startDrag('HELLO', getSlotPosition('HELLO'), -1);
  expect(dragOver(drag, 0, 0).hole).toBeUndefined();
  jest.advanceTimersByTime(150);
  expect([dragOver(drag, 70, 0).hole, dragOver(drag, 0, 30).hole]).toEqual([undefined, undefined]);
  const snapped = dragOver(drag, 69, 29);
  expect(snapped.hole).toEqual({ index: 0, width: getBoxWidth('HELLO') });
  expect(dragOver(snapped, 0, 34.9).hole).toBeDefined();
  expect(dragOver(snapped, 0, 35.1).hole).toBeUndefined();
  expect([dropWord(snapped, false, []), dropWord(drag, false, [])]).toEqual([['HELLO'], []]);
});

test('a click sends a word to the other row, a word held in place stays', () => {
  const ordered = startDrag('MY', layOutOrderingRow(target).words[0]!, 0);
  expect(getIfClick(ordered, 4.9)).toBe(true);
  expect(getIfClick(ordered, 5)).toBe(false);
  jest.advanceTimersByTime(200);
  expect(getIfClick(ordered, 0)).toBe(false);
  const others = ['SIGN', 'NAME'];
  expect(dropWord(ordered, true, others)).toEqual(others);
  expect(dropWord(moveDrag(ordered, ordered.start, others), false, others)).toEqual(target);
  expect(dropWord(startDrag('HELLO', getSlotPosition('HELLO'), -1), true, others)).toEqual([
    ...others,
    'HELLO',
  ]);
});

test.each([
  [
    ['SIGN', 'HELLO', 'NAME'],
    ['HELLO away', 'MY to 0'],
  ],
  [[], ['MY to 0', 'SIGN to 1', 'NAME to 2']],
  [
    ['NAME', 'SIGN', 'MY'],
    ['MY to 0', 'SIGN to 1'],
  ],
  [['HELLO', 'MY', 'SIGN', 'NAME'], ['HELLO away']],
  [target, []],
])('%j is corrected', (current, expected) => {
  const moves = calculateMovesToCorrectAnswer(current, [...target, 'UNKNOWN']);
  expect(
    moves.map(({ word, toIndex }) => `${word} ${toIndex === undefined ? 'away' : `to ${toIndex}`}`),
  ).toEqual(expected);
  expect(moves.reduce(applyMove, current)).toEqual(target);
});

test('a correction shows one move after the other, and ends with the builder', async () => {
  const ref = createRef<SentenceBuilder>();
  const { unmount } = render(<SentenceBuilder ref={ref} animateClickMovement={false} />);
  const builder = ref.current!;
  act(() => builder.setAnswer(['SIGN', 'HELLO', 'NAME', 'NAME', 'UNKNOWN']));
  let isDone = false;
  act(() => void builder.animateToCorrectAnswer(target).then(() => (isDone = true)));
  expect(builder.getCurrentAnswer()).toEqual(['SIGN', 'NAME']);
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect([builder.getCurrentAnswer(), isDone]).toEqual([target, false]);
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(isDone).toBe(true);
  unmount();
});

test('a word dragged to the end of the row during a correction still opens a hole', async () => {
  const ref = createRef<SentenceBuilder>();
  render(<SentenceBuilder ref={ref} animateClickMovement={false} />);
  const builder = ref.current!;
  act(() => builder.setAnswer(['HELLO', 'MY', 'SIGN']));
  const name = screen.getByText('NAME');
  const [slot, end] = [getSlotPosition('NAME'), layOutOrderingRow(builder.getCurrentAnswer()).holes[3]!];
  const overEnd = { pageX: (end.x - slot.x) * getScale(), pageY: (end.y - slot.y) * getScale() };
  fireEvent(name, 'responderGrant', { nativeEvent: { pageX: 0, pageY: 0 } });
  jest.advanceTimersByTime(150);
  fireEvent(name, 'responderMove', { nativeEvent: overEnd });
  act(() => void builder.animateToCorrectAnswer(target));
  fireEvent(name, 'responderRelease', { nativeEvent: overEnd });
  expect(builder.getCurrentAnswer()).toEqual(target);
});
