import type { CollectionRecord, GlossToken } from '@/state/content/contentRecords';
import { type CourseFile, type Line, splitChoices } from './readCourseFile';
import type { SignBook } from './SignBook';

/** The dictionary's collections, and all their lines: each is a group of signs that can stand for one another. */
export function readCollections(
  file: CourseFile,
  book: SignBook,
): { collections: Record<string, CollectionRecord>; groups: GlossToken[][] } {
  const collections: Record<string, CollectionRecord> = {};
  for (const { id, title = id, facts, lines } of file.sections) {
    collections[id] = {
      title,
      icon: facts['icon'] ?? 'Cards',
      lus: lines.flatMap(({ text, place }) => splitChoices(text).map((sign) => book.read(sign, place))),
      related: facts['related'] ? splitChoices(facts['related']) : [],
    };
  }
  return {
    collections,
    groups: readGroups(
      file.sections.flatMap(({ lines }) => lines),
      book,
    ),
  };
}

/** The glosses of "Mother | Father | Sister", line by line. Letters never stand in a gloss. */
export function readGroups(lines: Line[], book: SignBook): GlossToken[][] {
  const groups = lines.map(({ text, place }) =>
    splitChoices(text).flatMap((name) => {
      const sign = book.get(book.read(name, place));
      return sign && sign.kind !== 'letter' ? sign.gloss : [];
    }),
  );
  return groups.filter((group) => group.length > 1);
}
