import { getLesson } from '@/state/content/getLesson';
import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getNextPageOrLesson } from './getNextPageOrLesson';
import { goPage } from './goPage';
import { tellThatPageFailedToLoad } from './linkedPage';
import type { PageName } from './pageNames';

/** Shows the lesson, or first the prompt that stands before it. What the lesson teaches is up to the lesson page. */
export function enterLesson(lesson: Lesson): void {
  const decision = getIfNamedByLink(lesson) ? lesson : getNextPageOrLesson('Enter lesson', lesson);
  if (typeof decision === 'string') {
    gState.lessonUserStartedEntering = lesson;
    goPage(decision as PageName);
    return;
  }
  gState.activeLesson = lesson;
  gState.activeModule = lesson.getModule();
  goPage('LessonPage');
  gState.lessonUserStartedEntering = null;
  notify('Entered lesson');
}

/** A link opens its lesson without a prompt, and only once. */
function getIfNamedByLink(lesson: Lesson): boolean {
  if (gState.activePageParams?.lessonId !== lesson.getId()) return false;
  delete gState.activePageParams.lessonId;
  return true;
}

/** For the lesson page, when it is opened by a link or a reload. */
export function enterLinkedLesson(): void {
  const lessonId = gState.activePageParams?.lessonId;
  if (gState.activeLesson || !lessonId) return;
  const lesson = getLesson(lessonId);
  if (lesson) enterLesson(lesson);
  else {
    tellThatPageFailedToLoad();
    goPage('HomePage');
  }
}

globalThis.enterLesson = enterLesson;
