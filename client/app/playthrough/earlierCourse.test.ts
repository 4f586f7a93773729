import '@/pages/root/globalEntryPoints';
import { enterLesson } from '@/navFlow/enterLesson';
import { goPage } from '@/navFlow/goPage';
import type { ContentData } from '@/state/content/data/contentRecords';
import { getCourse } from '@/state/content/getCourse';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { addOrUpdateAppInstance } from '@/state/progress/addOrUpdateAppInstance';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';
import { playLesson } from './playLesson';

// Nobody watches the signs
jest.mock('@/state/signs/ahead/luAssetLoader_lesson');

jest.useFakeTimers();

// A lesson with its signs as the first apps know it
const earlierCourse = require('./earlierCourse.json') as ContentData;

test('a course that an earlier app or server has left on the device can be learned', () => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  settings.skipAuthRequests = true;
  globalThis.report = jest.fn();
  gState.contentData = structuredClone(earlierCourse);
  initStatsObjIfNotAlreadyInited();
  addOrUpdateAppInstance();
  goPage('HomePage');
  enterLesson(getCourse().getLessons()[0]!);
  const met = playLesson({ think: () => jest.advanceTimersByTime(20) });
  expect(met.filter((thing) => thing.objectType === 'Task').length).toBeGreaterThanOrEqual(15);
  expect(globalThis.report).not.toHaveBeenCalled();
});
