import { getTextLengthEstimate } from '@/layout/text/textWidth';

interface TruncationParams {
  text: string;
  /** Width of a row, in pixels. */
  maxLength: number;
  maxRows?: number;
  fontFamily?: string;
  boldLevel?: number;
  /** In pixels. */
  fontSize: number;
}

/** Splits a text into rows of at most `maxLength`. If the last row overflows, it ends with "...". */
export function getTruncatedText(params: TruncationParams): string {
  const { text, maxLength, maxRows = 1, fontFamily, boldLevel, fontSize } = params;
  const font = fontFamily ?? boldLevel;
  if (!font) return text;
  const getIfFits = (row: string) => getTextLengthEstimate(row, font, fontSize) <= maxLength;
  try {
    return breakIntoRows(text.split(' '), maxRows, getIfFits).join('\n');
  } catch (error) {
    reportLocal('864d953d08', error);
    return text;
  }
}

function breakIntoRows(words: string[], maxRows: number, getIfFits: (row: string) => boolean): string[] {
  const rows: string[] = [];
  let row = '';
  for (const word of words) {
    const longerRow = row ? `${row} ${word}` : word;
    if (getIfFits(longerRow)) {
      row = longerRow;
      continue;
    }
    if (row && rows.length < maxRows - 1) {
      rows.push(row);
      row = '';
    }
    if (!row && getIfFits(word)) row = word;
    else return [...rows, addCutWord(row, word, getIfFits)];
  }
  return row ? [...rows, row] : rows;
}

/** Appends the start of a word and "...". Without space for two letters, shortens the row instead. */
function addCutWord(row: string, word: string, getIfFits: (row: string) => boolean): string {
  const start = row ? `${row} ` : '';
  for (let length = word.length - 1; length >= 2; length--) {
    const cut = `${start}${word.slice(0, length)}...`;
    if (getIfFits(cut)) return cut;
  }
  return `${row.slice(0, -3)}...`;
}
