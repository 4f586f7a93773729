import { insertWord } from './dragging';
import { wordSet } from './wordSet';

type Row = 'ordering' | 'available';

/** A move of one word towards the right answer. */
export interface BoxMove {
  word: string;
  from: Row;
  to: Row;
  /** The word's index in the ordering row after the move. Undefined for the other row. */
  toIndex?: number;
}

/** Returns the labels that are in the word set, without duplicates. */
export const getKnownWords = (labels: string[]) =>
  [...new Set(labels)].filter((word) => wordSet.includes(word));

/** Returns the moves: first removes wrong words, then places the others from left to right. */
export function calculateMovesToCorrectAnswer(current: string[], labels: string[]): BoxMove[] {
  const target = getKnownWords(labels);
  const moves: BoxMove[] = current
    .filter((word) => !target.includes(word))
    .map((word) => ({ word, from: 'ordering', to: 'available' }));
  let row = current.filter((word) => target.includes(word));
  for (const [toIndex, word] of target.entries()) {
    if (row[toIndex] === word) continue;
    const move: BoxMove = {
      word,
      from: row.includes(word) ? 'ordering' : 'available',
      to: 'ordering',
      toIndex,
    };
    moves.push(move);
    row = applyMove(row, move);
  }
  return moves;
}

/** Returns the words of the ordering row after the move. */
export function applyMove(words: string[], { word, toIndex }: BoxMove): string[] {
  const others = words.filter((other) => other !== word);
  return toIndex === undefined ? others : insertWord(others, word, toIndex);
}
