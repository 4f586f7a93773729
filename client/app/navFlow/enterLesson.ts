import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getNextPageOrLesson } from './getNextPageOrLesson';
import { goPage } from './goPage';

/** Shows the lesson, or first the prompt that stands before it. What the lesson teaches is up to the lesson page. */
export function enterLesson(lesson: Lesson): void {
  const decision = getNextPageOrLesson('Enter lesson', lesson);
  if (typeof decision === 'string') {
    gState.lessonUserStartedEntering = lesson;
    goPage(decision as never);
    return;
  }
  gState.activeLesson = lesson;
  gState.activeModule = lesson.getModule();
  goPage('LessonPage');
  gState.lessonUserStartedEntering = null;
  notify('Entered lesson');
}

globalThis.enterLesson = enterLesson;
