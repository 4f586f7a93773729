import { getBoxWidth, getTextOptionHeight, wordSet } from './wordSet';

/** Sizes in pixels. */
export const rowParams = { width: 600, boxMargin: 8, padding: 10, gap: 80 };

/** Offset from the top left corner of the builder, in pixels. */
export interface Position {
  x: number;
  y: number;
}

/** A gap in the ordering row for the dragged word, before the word at this index. */
export interface OpenHole {
  index: number;
  width: number;
}

export const getSectionHeight = () => getTextOptionHeight() + 2 * rowParams.padding;
export const getSourceSectionY = () => getSectionHeight() + rowParams.gap;

const getOrderingItemY = () => rowParams.padding;

/** Centres a line of boxes. Returns the left edge of each box, and the right edge of the last one. */
function layOutLine(widths: number[]): number[] {
  const margins = rowParams.boxMargin * Math.max(0, widths.length - 1);
  const total = widths.reduce((sum, width) => sum + width, margins);
  const start = (rowParams.width - total) / 2;
  const edges: number[] = [];
  let x = start;
  for (const width of widths) {
    edges.push(x);
    x += width + rowParams.boxMargin;
  }
  return [...edges, start + total];
}

/** Returns the word's fixed position in the lower row. */
export function getSlotPosition(word: string): Position {
  const x = layOutLine(wordSet.map(getBoxWidth))[wordSet.indexOf(word)]!;
  return { x, y: getSourceSectionY() + rowParams.padding };
}

/** Returns the positions of the words in the ordering row, and of the holes: before each word and at the end. */
export function layOutOrderingRow(
  words: string[],
  hole?: OpenHole,
): { words: Position[]; holes: Position[] } {
  const widths = words.map(getBoxWidth);
  if (hole) widths.splice(hole.index, 0, hole.width);
  const edges = layOutLine(widths);
  const toPosition = (index: number) => ({ x: edges[index]!, y: getOrderingItemY() });
  const holeIndex = hole?.index ?? Number.POSITIVE_INFINITY;
  return {
    words: words.map((_, index) => toPosition(index < holeIndex ? index : index + 1)),
    holes: Array.from({ length: words.length + 1 }, (_, index) =>
      toPosition(index <= holeIndex ? index : index + 1),
    ),
  };
}
