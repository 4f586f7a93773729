import type { LessonId, LuId } from './contentRecords';

/** What is wrong with the content and does not stop the course. The app keeps it in `gState`. */
export interface ContentProblems {
  /** Why a lesson is missing or not available. */
  messagesNonReadyLessons: Record<LessonId, string>;
  contentErrorsByLessonId: Record<LessonId, string[]>;
  missingLUs: Set<LuId>;
}

/** Gives all errors of the lesson. */
export function noteContentError(
  { contentErrorsByLessonId }: ContentProblems,
  lessonId: LessonId,
  error: string,
): string[] {
  const errors = Object.hasOwn(contentErrorsByLessonId, lessonId) ? contentErrorsByLessonId[lessonId]! : [];
  errors.push(error);
  contentErrorsByLessonId[lessonId] = errors;
  return errors;
}
