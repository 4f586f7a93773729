import { layOutOrderingRow, type OpenHole, type Position } from './rows';
import { getBoxWidth, getTextOptionHeight } from './wordSet';

/** Pixels. The distance for closing a hole is larger than that for opening it, so that holes don't flicker. */
const params = {
  snapDistance: { x: 70, y: 30 },
  unsnapDistance: { x: 100, y: 35 },
  /** Delay before holes open, so that a word can be dragged across the row quickly. */
  snapDelayMs: 150,
  click: { maxMs: 200, maxDistance: 5 },
};

/** A word that is being dragged. */
export interface Drag {
  word: string;
  origin: 'available' | 'ordering';
  msStart: number;
  start: Position;
  position: Position;
  /** The hole where the word would be dropped. */
  hole?: OpenHole;
  hasLeftOriginalSnapZone: boolean;
}

/** Starts dragging a word. A word of the ordering row leaves a hole at its own position. */
export function startDrag(word: string, start: Position, indexInOrderingRow: number): Drag {
  const isOrdered = indexInOrderingRow >= 0;
  return {
    word,
    origin: isOrdered ? 'ordering' : 'available',
    msStart: Date.now(),
    start,
    position: start,
    hole: isOrdered ? { index: indexInOrderingRow, width: getBoxWidth(word) } : undefined,
    hasLeftOriginalSnapZone: false,
  };
}

/** Moves the dragged word. `words` is the ordering row without it. */
export function moveDrag(previous: Drag, position: Position, words: string[]): Drag {
  const { start, origin, msStart } = previous;
  const distance = { x: Math.abs(position.x - start.x), y: Math.abs(position.y - start.y) };
  const hasLeftOriginalSnapZone = previous.hasLeftOriginalSnapZone || getIfFar(distance);
  const drag = { ...previous, position, hasLeftOriginalSnapZone };
  const isAtOwnPlace = origin === 'ordering' && !hasLeftOriginalSnapZone;
  const isSnappingActive = isAtOwnPlace || Date.now() - msStart >= params.snapDelayMs;
  return { ...drag, hole: isSnappingActive ? findHole(drag, words) : undefined };
}

const getIfFar = ({ x, y }: Position) => x > params.unsnapDistance.x || y > params.unsnapDistance.y;
const getIfNear = ({ x, y }: Position) => x < params.snapDistance.x && y < params.snapDistance.y;

/** Returns the open hole, or a new one near the word. A hole must close before another one opens. */
function findHole(drag: Drag, words: string[]): OpenHole | undefined {
  const { index, distance } = findClosestHole(drag, words);
  if (drag.hole) return index === drag.hole.index && !getIfFar(distance) ? drag.hole : undefined;
  return getIfNear(distance) ? { index, width: getBoxWidth(drag.word) } : undefined;
}

function findClosestHole({ word, position, hole }: Drag, words: string[]) {
  const centreX = position.x + getBoxWidth(word) / 2;
  const centreY = position.y + getTextOptionHeight() / 2;
  const distances = layOutOrderingRow(words, hole).holes.map(({ x, y }, index) => ({
    x: getDistanceToSpan(centreX, x, index === hole?.index ? hole.width : 0),
    y: getDistanceToSpan(centreY, y, getTextOptionHeight()),
  }));
  const smallest = Math.min(...distances.map(({ x }) => x));
  const index = distances.findIndex(({ x }) => x === smallest);
  return { index, distance: distances[index]! };
}

function getDistanceToSpan(value: number, start: number, length: number): number {
  return Math.max(0, start - value, value - (start + length));
}

/** Returns the ordering row after the word was dropped. A click moves the word to the other row. */
export function dropWord({ word, origin, hole }: Drag, isClick: boolean, words: string[]): string[] {
  if (isClick) return origin === 'available' ? [...words, word] : words;
  return hole ? insertWord(words, word, hole.index) : words;
}

export function insertWord(words: string[], word: string, index: number): string[] {
  return [...words.slice(0, index), word, ...words.slice(index)];
}

/** Returns whether the touch was a click. `distance` is in screen pixels. */
export function getIfClick(drag: Drag, distance: number): boolean {
  return Date.now() - drag.msStart < params.click.maxMs && distance < params.click.maxDistance;
}
