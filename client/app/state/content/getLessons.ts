import { getCourse } from './getCourse';
import type { Lesson } from './Lesson';

/** The lessons of the course in course order, also those that are made for other versions. */
export function getLessons(): Lesson[] {
  return getCourse().getLessons();
}
