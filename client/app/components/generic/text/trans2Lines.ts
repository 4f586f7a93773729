import type { TextId } from '@/texts/table';
import type { TransResult } from '@/texts/table/entries';
import { addBoldTextSections } from '@/texts/textSections';
import { getRawTrans } from '@/texts/trans';

/** Returns the translated text on two lines, split near its middle or after at most `splitLimit` characters. */
export function trans2Lines(textId: TextId, splitLimit?: number, boldLevel?: number): TransResult {
  const text = getRawTrans(textId);
  if (typeof text !== 'string') return text;
  return addBoldTextSections(breakInTwo(text, splitLimit), boldLevel);
}

function breakInTwo(text: string, splitLimit?: number): string {
  if (text.includes('\n')) return text;
  const position =
    splitLimit && text.length > splitLimit
      ? text.lastIndexOf(' ', splitLimit)
      : text.indexOf(' ', Math.ceil(text.length / 2));
  return position < 0 ? text : `${text.slice(0, position)}\n${text.slice(position + 1)}`;
}

globalThis.trans2Lines = trans2Lines;
