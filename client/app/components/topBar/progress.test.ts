import { gState } from '@/state/core/gState';
import { getActiveTaskWithStats, getIfOnboardingHasProgress } from './progress';

test('the figures of a matching game stay on its page', () => {
  const game = { getMatchCount: () => 3 };
  gState.activeTask = game as never;
  gState.activePage = 'RepetitionWithTasksPage';
  expect(getActiveTaskWithStats()).toBe(game);
  gState.activePage = 'DeleteUserPage';
  expect(getActiveTaskWithStats()).toBeNull();
});

test.each([
  [['WelcomePage', 'NilaHelloPage', 'NilaNamePage'], true],
  [['WelcomePage', 'HomePage', 'ProfilePage', 'NilaNamePage'], false],
])('after the pages %j the way through the onboarding is shown: %s', (pages, expected) => {
  gState.pageHistory = pages;
  expect(getIfOnboardingHasProgress()).toBe(expected);
});
