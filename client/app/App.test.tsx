import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pressBackButton } from '@/platform/backButton.node';
import { editionData } from '@/state/core/editionData';
import { gState } from '@/state/core/gState';
import { App } from './App';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.spyOn(console, 'log').mockImplementation(() => {});
jest.useFakeTimers();
// Nobody answers there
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
