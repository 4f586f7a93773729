import { getLessons } from '@/state/content/getLessons';
import { keepForSigns } from '@/state/learnFlow/taskGeneration/wrongAnswers/keepForSigns';

/** Every sign that a lesson shows. */
export const getLUsThatAreInSomeLesson = keepForSigns(
  () => new Set(getLessons().flatMap((lesson) => [...lesson.getLUs()])),
);
