import type { CourseBook } from './CourseBook';
import { isIcon } from './checkModules';
import { getRepeated, quoteAll } from './sameMeaning';

export function checkCollections(book: CourseBook): void {
  const { collections, LUs } = book.tables;
  const collected = new Set(Object.values(collections).flatMap(({ lus }) => lus));
  for (const [id, { isWord }] of Object.entries(LUs)) {
    if (isWord && !collected.has(id))
      book.at(
        'LUs',
        id,
      )('stands in no collection. Write it into collections.md, beside signs that could take its place.');
  }
  for (const [id, { icon, lus, related = [] }] of Object.entries(collections)) {
    const complain = book.at('collections', id);
    if (!isIcon(icon)) complain(`has the unknown icon "${icon}".`);
    const repeated = getRepeated(lus);
    if (repeated.length > 0) complain(`has ${quoteAll(repeated)} twice.`);
    for (const other of related) {
      if (!Object.hasOwn(collections, other)) complain(`is related to "${other}", which does not exist.`);
    }
  }
}
