import type { CollectionRecord, GlossToken } from '@/state/content/data/contentRecords';
import { type CourseFile, type Line, splitChoices } from './readCourseFile';
import { getKind, type SignBook } from './SignBook';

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
    // Letters never stand in a gloss.
    groups: readGroups(
      file.sections.flatMap(({ lines }) => lines),
      book,
    ).filter((group) => !group.some((gloss) => getKind(gloss) === 'letter')),
  };
}

/** The glosses of "Mother | Father | Sister", line by line. */
export function readGroups(lines: Line[], book: SignBook): GlossToken[][] {
  const groups = lines.map(({ text, place }) =>
    splitChoices(text).flatMap((name) => book.get(book.read(name, place))?.gloss ?? []),
  );
  return groups.filter((group) => group.length > 1);
}
