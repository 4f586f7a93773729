import { gState } from '@/state/core/gState';
import type { LessonId } from './contentRecords';

/** Records an error of the lesson and returns all of them. Errors don't stop the course. */
export function recordContentError(lessonId: LessonId, error: string): string[] {
  const { contentErrorsByLessonId } = gState;
  const errors = Object.hasOwn(contentErrorsByLessonId, lessonId) ? contentErrorsByLessonId[lessonId]! : [];
  errors.push(error);
  contentErrorsByLessonId[lessonId] = errors;
  return errors;
}
