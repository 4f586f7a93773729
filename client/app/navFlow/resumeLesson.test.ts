import '@/layout/conceptIllustrationParams';
import '@/layout/answers/multiMatchLayout';
import '@/layout/answers/normalizeTextOptionRows';
import '@/texts/trans';
import { playLesson } from '@/playthrough/playLesson';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { getCourse } from '@/state/content/getCourse';
import { gState, State } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';
import { LessonHistory } from '@/state/progress/records/LessonHistory';
import { enterLesson } from './enterLesson';

jest.useFakeTimers();

function openApp(): void {
  Object.assign(gState, new State(), { contentData: getFixtureCourse(), activePage: 'HomePage' });
  initStatsObjIfNotAlreadyInited();
  settings.skipAuthRequests = true;
}

test.each(['NORMAL_Drinks', 'STATICS_Welcome'])('%s goes on after the app was closed', (id) => {
  openApp();
  enterLesson(getCourse().getLesson(id)!);
  playLesson({ maxSteps: 4, getIfRight: (index) => index !== 1 });
  const { currentIndex, progressPercentage, wrongAnswerCount, flow } = gState.activeFlowState!;
  const stored = JSON.parse(JSON.stringify(gState.activeLessonHistory));

  openApp();
  gState.lessonHistoriesByLessonId[id] = new LessonHistory(stored);
  enterLesson(getCourse().getLesson(id)!);
  expect(gState.activeFlowState).toMatchObject({ currentIndex, progressPercentage, wrongAnswerCount });
  expect(gState.activeFlowState!.flow).toHaveLength(flow.length);
});
