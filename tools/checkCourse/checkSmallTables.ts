import type { CourseBook } from './CourseBook';
import { isIcon } from './checkModules';
import { getRepeated, quoteAll } from './sameMeaning';

export function checkSmallTables(book: CourseBook): void {
  checkFramings(book);
  checkGlossAlternatives(book);
  checkCollections(book);
  for (const [category, recordings] of Object.entries(book.tables.sourceVidCategories)) {
    if (!Array.isArray(recordings)) book.at('sourceVidCategories', category)('is no list of recordings.');
  }
}

function checkFramings(book: CourseBook): void {
  const { videoIdSizings, sourceVidCategories } = book.tables;
  const common = videoIdSizings['(default)'];
  if (!common) book.at('videoIdSizings', '(default)')('is missing.');
  for (const [key, framing] of Object.entries(videoIdSizings)) {
    const complain = book.at('videoIdSizings', key);
    const isKnown =
      key === '(default)' || book.ownersByVideoId.has(key) || Object.hasOwn(sourceVidCategories, key);
    if (!isKnown) complain('is neither a video nor a category of signers.');
    const { a = 0, b = 0, c = 100 } = { ...common, ...framing };
    if (c <= 0 || c > 100) complain(`shows ${c} % of the width.`);
    if (a + b >= 100) complain('cuts the whole height.');
  }
}

function checkGlossAlternatives(book: CourseBook): void {
  const tokens = new Set(
    Object.values(book.signs).flatMap((lu) => (lu.getCustomGloss() ?? '').split(/[\s,?!.]+/)),
  );
  for (const [index, group] of book.tables.glossAlts.entries()) {
    const complain = book.at('glossAlts', `group ${index + 1} (${group[0]})`);
    if (group.length < 2) complain('needs at least two signs.');
    const repeated = getRepeated(group);
    if (repeated.length > 0) complain(`has ${quoteAll(repeated)} twice.`);
    const unknown = group.filter((token) => !token.split(/[\s,?!.]+/).every((word) => tokens.has(word)));
    if (unknown.length > 0) complain(`has ${quoteAll(unknown)}, which is in no gloss.`);
  }
}

function checkCollections(book: CourseBook): void {
  const { collections } = book.tables;
  for (const [id, collection] of Object.entries(collections)) {
    const complain = book.at('collections', id);
    if (!collection.title) complain('has no title.');
    if (!isIcon(collection.icon)) complain(`has the unknown icon "${collection.icon}".`);
    if (!collection.lus?.length) complain('has no signs.');
    for (const luId of collection.lus ?? []) book.need(luId, complain, 'has');
    const repeated = getRepeated(collection.lus ?? []);
    if (repeated.length > 0) complain(`has ${quoteAll(repeated)} twice.`);
    for (const other of collection.related ?? []) {
      if (!Object.hasOwn(collections, other)) complain(`is related to "${other}", which does not exist.`);
    }
  }
}
