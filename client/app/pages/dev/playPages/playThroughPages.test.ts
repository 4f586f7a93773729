import '../../root/globalEntryPoints';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { gState, State } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';
import { playThroughPages } from './playThroughPages';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  Object.assign(gState, new State(), { contentData: getFixtureCourse(), activePage: 'HomePage' });
  initStatsObjIfNotAlreadyInited();
});

test('the tour shows each page, records its buttons, and changes no progress', async () => {
  const run = playThroughPages(['ProfilePage', 'BrowsePage'], 4000);
  expect([gState.activePage, gState.flashMessage, settings.inCarousell]).toEqual([
    'ProfilePage',
    'ProfilePage',
    true,
  ]);
  gState.clickables.Edit = () => {};
  gState.statsObject!.setCheckpoint('done meanwhile', true);
  // Ignored, because a tour is running
  await playThroughPages(['LogInPage'], 1);
  await jest.advanceTimersByTimeAsync(4000);
  expect([gState.activePage, settings.inCarousell]).toEqual(['BrowsePage', true]);
  await jest.advanceTimersByTimeAsync(8000);
  await run;
  expect([gState.activePage, settings.inCarousell, gState.isInFastTestMode]).toEqual([
    'HomePage',
    false,
    false,
  ]);
  expect(globalThis.clickablesByPage!.ProfilePage).toEqual({ Edit: '' });
  expect(JSON.stringify(gState.statsObject)).not.toContain('done meanwhile');
});

test('the page after a lesson has results to show', async () => {
  const run = playThroughPages(['FinishedLessonPage'], 1000);
  expect([gState.activePage, gState.lessonWasJustFinished]).toEqual(['FinishedLessonPage', true]);
  await jest.advanceTimersByTimeAsync(2000);
  await run;
  expect([gState.activePage, gState.activeLesson, settings.dontUpdateScreen]).toEqual([
    'HomePage',
    null,
    undefined,
  ]);
});

test('without pages there is nothing to play', async () => {
  await expect(playThroughPages(null as never)).rejects.toThrow('b417507');
});
