import { textStore } from '@/platform/storage/textStore';
import { gState } from '@/state/core/gState';
import { forgetKeepers, keepOverLogOut, takeBackKept } from './keptOverLogOut';

const logIn = (authToken: string, userEmail: string) => Object.assign(gState, { authToken, userEmail });

function takeBack(areStored: boolean): unknown[] {
  const taken: unknown[] = [];
  takeBackKept('unsentProgress', (records) => {
    taken.push(...records);
    return areStored;
  });
  return taken;
}

test('what a log-out keeps is taken back by the next log-in of the same learner, and not before', () => {
  logIn('first', 'ada@example.org');
  keepOverLogOut('unsentProgress', 'Welcome', { lessonId: 'Welcome' });
  textStore.set('unsentProgress_ada@example.org', '[{"lessonId":"Kept by an earlier version"}]');
  // A request of before is answered while the log-out is still under way
  expect(takeBack(true)).toEqual([]);
  logIn('second', 'bob@example.org');
  expect(takeBack(true)).toEqual([]);
  logIn('third', 'ada@example.org');
  const kept = [{ lessonId: 'Welcome' }, { lessonId: 'Kept by an earlier version' }];
  for (const areStored of [false, true]) expect(takeBack(areStored)).toEqual(kept);
  expect(takeBack(true)).toEqual([]);
});

test('who stays logged in after all takes it back at once', () => {
  logIn('first', 'ada@example.org');
  keepOverLogOut('unsentProgress', 'Welcome', { lessonId: 'Welcome' });
  forgetKeepers();
  expect(takeBack(true)).toEqual([{ lessonId: 'Welcome' }]);
});
