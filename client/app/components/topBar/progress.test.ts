import { gState } from '@/state/core/gState';
import { getActiveTaskWithStats } from './progress';

test('the figures of a matching game stay on its page', () => {
  const game = { getMatchCount: () => 3 };
  gState.activeTask = game as never;
  gState.activePage = 'RepetitionWithTasksPage';
  expect(getActiveTaskWithStats()).toBe(game);
  gState.activePage = 'DeleteUserPage';
  expect(getActiveTaskWithStats()).toBeNull();
});
