import { Lesson_ConsoleView } from './Lesson_ConsoleView';
import { LessonInfoScreen_ConsoleView } from './LessonInfoScreen_ConsoleView';
import { Lu_ConsoleView } from './Lu_ConsoleView';
import { Task_ConsoleView } from './Task_ConsoleView';

/** Views of course objects, which are summarized instead of listing all fields. */
export const contentViews = {
  Task: Task_ConsoleView,
  LanguageUnit: Lu_ConsoleView,
  Lesson: Lesson_ConsoleView,
  LessonInfoScreen: LessonInfoScreen_ConsoleView,
};

/** Returns which view an object has. Stored copies have no methods, so they are shown as plain records. */
export function getContentKind(value: object): keyof typeof contentViews | null {
  const { objectType, getId } = value as { objectType?: unknown; getId?: unknown };
  if (typeof objectType !== 'string' || typeof getId !== 'function') return null;
  return Object.hasOwn(contentViews, objectType) ? (objectType as keyof typeof contentViews) : null;
}
