import type { Lesson } from '@/state/content/Lesson';

/** What is known while the path of a lesson is planned. */
export interface LessonPlan {
  lesson: Lesson;
}
