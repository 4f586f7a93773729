import { collectionIcons } from '@/assets/collectionIcons';
import { settings } from '@/state/core/settings';
import { type CourseBook, checkAmount } from './CourseBook';
import { getRepeated } from './sameMeaning';

const TITLE_LENGTH = { min: 3, max: 22 };

export function isIcon(name = ''): boolean {
  return Object.hasOwn(collectionIcons, name);
}

export function checkModules(book: CourseBook): void {
  const modules = Object.entries(book.tables.modules);
  for (const [id, { title, icon, versionTag }] of modules) {
    const complain = book.at('modules', id);
    checkAmount(title.length, TITLE_LENGTH, `has a title of ${title.length} letters`, complain);
    if (!isIcon(icon)) complain(`has the unknown icon "${icon}".`);
    if (versionTag && !settings.versionTags.includes(versionTag))
      complain(`is made for "${versionTag}", so no learner of this edition sees it.`);
  }
  const lessonIds = modules.flatMap(([_, { lessons }]) => lessons);
  for (const id of getRepeated(lessonIds)) book.at('modules', id)('stands in the course twice.');
}
