import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { FlowStateLesson } from '../FlowStateLesson';
import { updateLessonSeed } from '../updateLessonSeed';

export function generateNormalLessonPath(lesson: Lesson | null = gState.activeLesson): void {
  if (!lesson) throw new Error('59da2a5bf1');
  updateLessonSeed(lesson);
  lesson.setFlowState(new FlowStateLesson({ lesson, mainFlow: lesson.getLearnLUs() }));
}
