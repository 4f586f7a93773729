import { gState } from '@/state/core/gState';
import { keepOverLogOut, takeBackKept } from './keptOverLogOut';

test('what a log-out keeps is taken back by the next log-in of the same learner, and not before', async () => {
  const logIn = (authToken: string, userEmail: string) => Object.assign(gState, { authToken, userEmail });
  const takeBack = (areStored: boolean) => {
    const taken: unknown[] = [];
    takeBackKept('unsentProgress', (records) => {
      taken.push(...records);
      return areStored;
    });
    return taken;
  };
  logIn('first', 'ada@example.org');
  await keepOverLogOut('unsentProgress', [{ lessonId: 'Welcome' }], []);
  // A request of before is answered while the log-out is still under way
  expect(takeBack(true)).toEqual([]);
  logIn('second', 'bob@example.org');
  expect(takeBack(true)).toEqual([]);
  logIn('third', 'ada@example.org');
  for (const areStored of [false, true]) expect(takeBack(areStored)).toEqual([{ lessonId: 'Welcome' }]);
  expect(takeBack(true)).toEqual([]);
});
