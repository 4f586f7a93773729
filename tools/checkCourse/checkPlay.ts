import type { LessonId, LuId, LuMaterial, NormalLessonRecord } from '@/state/content/contentRecords';
import { ensureArr } from '@/state/content/ensureArr';
import type { CourseBook } from './CourseBook';

const MIN_TASKS_PER_SIGN = 2;
const MIN_SIGNS_WITH_HARD_TASK = 2;
/** Longer translations don't fit on the board of the matching games. */
const MAX_LENGTH_TO_MATCH = 17;
const MIN_WORDS_TO_MATCH = 15;
const MIN_SPELLED_WORDS = 14;

/** One task for the whole list; of other lists, each entry makes a task. */
const oneTaskKeys = new Set([
  'pickFrom4Signs',
  'textOption',
  'textOptions',
  'signSequence',
  'manyAlternatives',
]);
const noTaskKeys = new Set(['infoScreen', 'infoScreens', 'instructOption', 'instructOptions']);

/** Whether lessons and practice have enough to play with. */
export function checkPlay(book: CourseBook): void {
  for (const [id, lesson] of Object.entries(book.tables.normalLessons)) checkLessonPath(id, lesson, book);
  checkPractice(book);
}

function checkLessonPath(lessonId: LessonId, lesson: NormalLessonRecord, book: CourseBook): void {
  const complain = book.at('normalLessons', lessonId);
  const material = book.material[lessonId] ?? {};
  const luIds = new Set(book.getLuIdsOfLesson(lessonId));
  for (const luId of luIds) {
    const count = countTasks(material[luId] ?? {});
    if (count < MIN_TASKS_PER_SIGN)
      complain(`has only ${count} handcrafted tasks for "${luId}". It needs ${MIN_TASKS_PER_SIGN}.`);
  }
  const withHardTask = [...luIds].filter((luId) => getIfHasHardTask(material[luId] ?? {}));
  if (withHardTask.length < MIN_SIGNS_WITH_HARD_TASK) {
    complain(`ends with two hard tasks, but only ${withHardTask.length} of its signs have one.`);
  }
  if (!lesson.isRepLesson && !getIfCanStart(lesson, book)) {
    complain('cannot start: everything in its first two rows uses signs that it teaches later.');
  }
}

function countTasks(material: LuMaterial): number {
  const counts = Object.entries(material).map(([key, value]) => {
    if (!value || noTaskKeys.has(key)) return 0;
    return oneTaskKeys.has(key) ? 1 : ensureArr(value as unknown).length;
  });
  return counts.reduce((sum, count) => sum + count, 0);
}

function getIfHasHardTask({ pickFrom4Signs, manyAlternatives, spell }: LuMaterial): boolean {
  return !!pickFrom4Signs || !!manyAlternatives || ensureArr(spell).some((text) => text.includes(' | hard'));
}

/** The first tasks come after two signs were taught. */
function getIfCanStart({ luIds }: NormalLessonRecord, book: CourseBook): boolean {
  const rows = luIds.map((row) => ensureArr(row));
  const taughtLater = new Set<LuId | undefined>(rows.slice(2).map(([learnLuId]) => learnLuId));
  return rows
    .slice(0, 2)
    .flat()
    .some((luId) => {
      const parts = Object.values(book.signs[luId]?.getGlossLUs() ?? {});
      return !parts.some((part) => taughtLater.has(typeof part === 'string' ? part : part.id));
    });
}

function checkPractice(book: CourseBook): void {
  const complain = book.at('LUs', 'practice');
  const lus = Object.values(book.signs);
  const letters = new Set(lus.filter((lu) => lu.getIfLetter()).map((lu) => lu.getTranslation()));
  const missing = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].filter((letter) => !letters.has(letter));
  if (missing.length > 0) complain(`has no sign for the letters ${missing.join(', ')}.`);
  const spelled = lus.filter((lu) => /^[A-Z]-[A-Z]-[A-Z]$/.test(lu.getTranslation()));
  if (spelled.length < MIN_SPELLED_WORDS) {
    complain(
      `has ${spelled.length} spelled words of three letters. The game with them needs ${MIN_SPELLED_WORDS}.`,
    );
  }
  const words = lus.filter((lu) => lu.getIfWord() && lu.getTranslation().length <= MAX_LENGTH_TO_MATCH);
  if (words.length < MIN_WORDS_TO_MATCH) {
    complain(`has ${words.length} short words. The game with them needs ${MIN_WORDS_TO_MATCH}.`);
  }
}
