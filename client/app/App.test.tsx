import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { pagesByCategory } from '@/pages/pagesByCategory';
import { pressBackButton } from '@/platform/touch/backButton.node';
import { editionData } from '@/state/core/editionData';
import { gState } from '@/state/core/gState';
import { App } from './App';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.spyOn(console, 'log').mockImplementation(() => {});
jest.useFakeTimers();
// No server listens on this port
editionData.serverRoot = 'http://localhost:1';

const settle = () => act(() => jest.advanceTimersByTimeAsync(10_000));

test('on a phone, the first start greets the learner, and the back button goes back', async () => {
  render(<App />);
  await settle();
  fireEvent.press(screen.getByText('Get started'));
  await settle();
  expect(gState.activePage).toBe('NilaHelloPage');
  act(pressBackButton);
  await settle();
  expect(screen.getByText('Get started')).toBeTruthy();
});

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** Returns texts outside of `Text` elements, which phones don't render. */
function getTextsOutsideOfTexts(drawn: Drawn | Drawn[], parent = ''): string[] {
  if (Array.isArray(drawn)) return drawn.flatMap((part) => getTextsOutsideOfTexts(part, parent));
  if (typeof drawn === 'string') return parent === 'Text' ? [] : [drawn];
  return getTextsOutsideOfTexts(drawn?.children ?? [], drawn?.type);
}

test('every page can be rendered on a phone', async () => {
  const error = jest.spyOn(console, 'error');
  const { toJSON } = render(<App />);
  await settle();
  const pages = Object.values(pagesByCategory).flatMap((group) => Object.keys(group) as PageName[]);
  // The other pages need a running lesson, practice or log-in
  for (const page of pages.filter((name) => !/^(Lesson|RepetitionWith|AuthCode)/.test(name))) {
    act(() => goPage(page));
    await settle();
    expect([page, getTextsOutsideOfTexts(toJSON())]).toEqual([page, []]);
  }
  expect(error).not.toHaveBeenCalled();
});
