import { Lesson_ConsoleView } from './Lesson_ConsoleView';
import { LessonInfoScreen_ConsoleView } from './LessonInfoScreen_ConsoleView';
import { Lu_ConsoleView } from './Lu_ConsoleView';
import { Task_ConsoleView } from './Task_ConsoleView';

/** Objects of the course that are shown in brief instead of field by field. */
export const contentViews = {
  Task: Task_ConsoleView,
  LanguageUnit: Lu_ConsoleView,
  Lesson: Lesson_ConsoleView,
  LessonInfoScreen: LessonInfoScreen_ConsoleView,
};

/** Stored copies have the fields of such an object, but can't answer for themselves: they are plain records. */
export function getContentKind(value: object): keyof typeof contentViews | null {
  const { objectType, getId } = value as { objectType?: unknown; getId?: unknown };
  if (typeof objectType !== 'string' || typeof getId !== 'function') return null;
  return Object.hasOwn(contentViews, objectType) ? (objectType as keyof typeof contentViews) : null;
}
