import '@/pages/root/globalEntryPoints';
import { build } from '@/platform/device/build';
import { settings } from '@/state/core/settings';
import { initAbStuff } from '@/state/experiments/initAbStuff';
import { addOrUpdateAppInstance } from '@/state/progress/addOrUpdateAppInstance';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';
import { sandboxLearner } from '../sandboxLearner';
import { curriculumGoThrough } from './curriculumGoThrough';
import { staticTasksGoThrough } from './staticTasksGoThrough';

jest.useFakeTimers();

beforeAll(() => {
  for (const method of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, method).mockImplementation(() => {});
  Object.assign(settings, { bucketRoot: 'https://signs.example.org' });
  initStatsObjIfNotAlreadyInited();
  addOrUpdateAppInstance();
  initAbStuff();
  // A report names the lesson and the task at which a run got stuck
  build.isDev = false;
  sandboxLearner();
});

test.each([
  ['right', 1],
  ['mostly wrong', 0.1],
])('the whole course can be played with answers that are %s', (_, answerAccuracyRatio) => {
  const [summary] = curriculumGoThrough({ answerAccuracyRatio }).split('\n#');
  expect(summary).toContain('No warnings/reports 🙂');
  expect(summary).toContain('Loop was completed');
});

test.each([true, false])('every handcrafted task can be answered (right: %s)', (answerCorrectly) => {
  const report = staticTasksGoThrough({ answerCorrectly });
  expect(report).toContain('No issues 🙂\n\nWarnings/reports:\n(none)');
});
