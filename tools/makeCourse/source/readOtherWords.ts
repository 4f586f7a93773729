import type { LuId } from '@/state/content/data/contentRecords';
import { type CourseFile, splitAt, splitChoices } from './readCourseFile';
import type { SignBook } from './SignBook';

/** Reads further words by which the dictionary finds a sign: "Potty | Pee = Bathroom". */
export function readOtherWords(file: CourseFile, book: SignBook): Map<LuId, string[]> {
  const wordsBySign = new Map<LuId, string[]>();
  for (const line of file.heading.lines) {
    const [words, signs] = splitAt(line.read(), ' = ');
    if (!signs) book.complain(line.place, 'Words and signs have the form "Potty | Pee = Bathroom".');
    for (const sign of splitChoices(signs ?? '').filter(Boolean)) {
      const luId = book.read(sign, line.place);
      wordsBySign.set(luId, [...(wordsBySign.get(luId) ?? []), ...splitChoices(words.toLowerCase())]);
    }
  }
  return wordsBySign;
}
