import type { LessonId } from './data/contentRecords';
import { getCourse } from './getCourse';
import type { Lesson } from './Lesson';

/** Lessons that developers try out and that the course does not have, by their normalised ids. */
const devLessons = new Map<string, Lesson>();

function normalize(id: unknown): string {
  return String(id ?? '')
    .trim()
    .toLowerCase();
}

/** A lesson by id. One that does not exist is reported, unless `quiet` is set. */
export function getLesson(id: LessonId, quiet?: boolean): Lesson | undefined {
  return devLessons.get(normalize(id)) ?? getCourse().getLesson(id, quiet);
}

export function registerDevLesson(lesson: Lesson | null | undefined): void {
  const id = normalize(lesson?.getId?.() ?? lesson?.id);
  if (lesson && id) devLessons.set(id, lesson);
}

export function unregisterDevLesson(id: LessonId): void {
  devLessons.delete(normalize(id));
}

export function getDevLessonById(id: LessonId): Lesson | null {
  return devLessons.get(normalize(id)) ?? null;
}

globalThis.getLesson = getLesson;
