import type { Lesson } from '@/state/content/Lesson';
import { generateNormalLessonPath } from '@/state/learnFlow/pathGeneration/generateNormalLessonPath';
import type { LessonVarObj } from '@/state/learnFlow/pathGeneration/LessonVarObj';
import type { CourseBook } from './CourseBook';
import { withCourse } from './withCourse';

const MIN_TASKS_PER_SIGN = 2;
const MIN_SIGNS_WITH_HARD_TASK = 2;
/** Longer translations don't fit on the board of the matching games. */
const MAX_LENGTH_TO_MATCH = 17;
const MIN_WORDS_TO_MATCH = 15;
const MIN_SPELLED_WORDS = 14;

/** Whether lessons and practice have enough to play with. */
export function checkPlay(book: CourseBook): void {
  withCourse(book.content, (course) => {
    for (const lesson of course.getAllLessons()) if (lesson.isNormalLesson()) checkLessonPath(lesson, book);
  });
  checkPractice(book);
}

/** Plans the lesson as the app does. */
function checkLessonPath(lesson: Lesson, book: CourseBook): void {
  const complain = book.at('normalLessons', lesson.id);
  let plan: LessonVarObj;
  try {
    plan = generateNormalLessonPath(lesson);
  } catch (error) {
    const { message } = error as Error;
    const hasNothingToAsk = message === 'afb59aad91';
    complain(
      hasNothingToAsk
        ? 'cannot start: everything in its first two rows uses signs that it teaches later.'
        : `cannot be entered: ${message}.`,
    );
    return;
  }
  for (const { taskLu, staticTasks = [] } of plan.taskLuStuffArr) {
    if (staticTasks.length >= MIN_TASKS_PER_SIGN) continue;
    complain(
      `has only ${staticTasks.length} handcrafted tasks for "${taskLu.id}". It needs ${MIN_TASKS_PER_SIGN}.`,
    );
  }
  const withHardTask = new Set(plan.taskLuStuffArr.filter((stuff) => stuff.hasHardTask));
  if (withHardTask.size < MIN_SIGNS_WITH_HARD_TASK) {
    complain(`ends with two hard tasks, but only ${withHardTask.size} of its signs have one.`);
  }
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
