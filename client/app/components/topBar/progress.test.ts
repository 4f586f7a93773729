import { gState } from '@/state/core/gState';
import { getActiveTaskWithStats } from './progress';

test('the statistics of a matching game are shown only on its page', () => {
  const game = { getMatchCount: () => 3 };
  gState.activeTask = game as never;
  gState.activePage = 'RepetitionWithTasksPage';
  expect(getActiveTaskWithStats()).toBe(game);
  gState.activePage = 'DeleteUserPage';
  expect(getActiveTaskWithStats()).toBeNull();
});
