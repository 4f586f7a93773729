import { layOutOrderingRow, type OpenHole, type Position } from './rows';
import { getBoxWidth, getTextOptionHeight } from './wordSet';

/** Distances are in pixels. It takes more to leave a hole than to get into it, so that a small tremble changes nothing. */
const params = {
  snapDistance: { x: 70, y: 30 },
  unsnapDistance: { x: 100, y: 35 },
  /** A word that is quickly dragged past the row does not snap to it. */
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
  /** The hole into which the word would fall. */
  hole?: OpenHole;
  hasLeftOriginalSnapZone: boolean;
}

/** A word of the ordering row is still over its own place. */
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

/** `words` are those of the ordering row, without the dragged one. */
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

/** An open hole closes before another one opens. */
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

/** The words of the ordering row after the word was let go. A click sends it to the other row. */
export function dropWord({ word, origin, hole }: Drag, isClick: boolean, words: string[]): string[] {
  if (isClick) return origin === 'available' ? [...words, word] : words;
  return hole ? insertWord(words, word, hole.index) : words;
}

export function insertWord(words: string[], word: string, index: number): string[] {
  return [...words.slice(0, index), word, ...words.slice(index)];
}

/** The distance is that on the screen. */
export function getIfClick(drag: Drag, distance: number): boolean {
  return Date.now() - drag.msStart < params.click.maxMs && distance < params.click.maxDistance;
}
