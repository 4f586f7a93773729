import { collectionIcons } from '@/assets/collectionIcons';
import type { ContentTables } from '@/state/content/data/contentRecords';
import { ensureArr } from '@/state/content/data/ensureArr';
import { settings } from '@/state/core/settings';
import type { CourseBook, Problem } from './CourseBook';
import { getRepeated, quoteAll } from './sameMeaning';

const LESSONS_PER_MODULE = { min: 2, max: 7 };
const TITLE_LENGTH = { min: 3, max: 22 };

const lessonTables = ['normalLessons', 'conversationLessons', 'staticLessons', 'chatLessons'] as const;

const flowFields = {
  normalLessons: ['luIds'],
  conversationLessons: ['convoFlow'],
  staticLessons: ['staticFlow'],
  chatLessons: ['chatFlow', 'chatFlow_Web', 'chatFlow_Native'],
};

/** What stops the course from being put together at all. */
export function checkStructure(tables: ContentTables): Problem[] {
  const problems: Problem[] = [];
  const complain = (table: keyof ContentTables, key: string, text: string) =>
    problems.push({ table, key, entry: key, text });
  const lessonIds = lessonTables.flatMap((table) => Object.keys(tables[table]));
  for (const [id, { lessons }] of Object.entries(tables.modules)) {
    const missing = lessons.filter((lessonId) => !lessonIds.includes(lessonId));
    if (missing.length > 0)
      complain('modules', id, `has the lesson ${quoteAll(missing)}, which does not exist.`);
  }
  for (const table of lessonTables) {
    for (const [id, lesson] of Object.entries<object>(tables[table])) {
      const flows = Object.entries(lesson).filter(([field]) => flowFields[table].includes(field));
      if (!flows.some(([, flow]) => Array.isArray(flow))) {
        complain(table, id, `has no list of signs or steps (${flowFields[table].join(', ')}).`);
      }
      if (lessonIds.indexOf(id) !== lessonIds.lastIndexOf(id))
        complain(table, id, 'stands in two tables of lessons.');
    }
  }
  return problems;
}

export function isIcon(name = ''): boolean {
  return Object.hasOwn(collectionIcons, name);
}

export function checkModules(book: CourseBook): void {
  const { modules, staticLessons } = book.tables;
  const courseOrder = Object.values(modules).flatMap((module) => module.lessons);
  for (const [id, module] of Object.entries(modules)) {
    const complain = book.at('modules', id);
    if (!/^[A-Za-z0-9_]+_NEW$/.test(id))
      complain('needs an id of letters, digits and "_" that ends with "_NEW".');
    const titleLength = module.title?.length ?? 0;
    if (titleLength < TITLE_LENGTH.min || titleLength > TITLE_LENGTH.max) {
      complain(
        `has a title of ${titleLength} letters. It should be ${TITLE_LENGTH.min} to ${TITLE_LENGTH.max}.`,
      );
    }
    if (!isIcon(module.icon)) complain(`has the unknown icon "${module.icon}".`);
    const count = module.lessons.length;
    if (count < LESSONS_PER_MODULE.min || count > LESSONS_PER_MODULE.max) {
      complain(`has ${count} lessons. It should be ${LESSONS_PER_MODULE.min} to ${LESSONS_PER_MODULE.max}.`);
    }
    const tags = ensureArr(module.versionTag ?? module.versionTags);
    if (tags.length > 0 && !tags.some((tag) => settings.versionTags.includes(tag))) {
      complain(`is made for ${quoteAll(tags)}, so no learner of this edition sees it.`);
    }
  }
  for (const lessonId of getRepeated(courseOrder))
    book.at('modules', lessonId)('stands in the course twice.');
  for (const table of lessonTables) {
    for (const lessonId of Object.keys(book.tables[table])) {
      if (!courseOrder.includes(lessonId)) book.at(table, lessonId)('stands in no module.');
    }
  }
  const forOnboarding = Object.keys(staticLessons).filter((id) => staticLessons[id]!.isForOnboarding);
  if (forOnboarding.length !== 1 || forOnboarding[0] !== courseOrder[0]) {
    book.at(
      'staticLessons',
      'isForOnboarding',
    )(
      `must mark exactly one lesson, the first of the course. It marks ${forOnboarding.join(', ') || 'none'}.`,
    );
  }
}
