import type { LuId, LuRecord } from '@/state/content/data/contentRecords';
import { type CourseFile, splitAt, splitChoices } from './readCourseFile';
import type { SignBook } from './SignBook';

export type PictureFields = Pick<LuRecord, 'conceptId' | 'imageTaskGroup' | 'illustrationColor'>;

/** The end of picture ids. Increase it after correcting a picture, because phones cache pictures by id. */
const revision = '_R3';

/** Reads which signs have pictures. Signs in the same line are offered together. */
export function readPictures({ heading, sections }: CourseFile, book: SignBook): Map<LuId, PictureFields> {
  const pictures = new Map<LuId, PictureFields>();
  for (const line of heading.lines) {
    const imageTaskGroup = line.place;
    for (const name of splitChoices(line.read())) {
      const luId = book.read(name, line.place);
      pictures.set(luId, { conceptId: `${luId.replaceAll(' ', '_')}${revision}`, imageTaskGroup });
    }
  }
  for (const line of sections.flatMap((section) => section.lines)) {
    const [name, color] = splitAt(line.read(), ': ');
    pictures.set(book.read(name, line.place), { illustrationColor: color, imageTaskGroup: 'colors' });
  }
  return pictures;
}
