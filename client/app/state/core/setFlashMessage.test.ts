import { gState } from '@/state/core/gState';
import { sub, unsub } from '@/state/core/notify';
import { closeFlashMessage, setFlashMessage, shouldUseTallFlashMessageMode } from './setFlashMessage';

const listener = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  listener.mockClear();
  sub('Flash-message updated', listener);
});
afterEach(() => {
  unsub('Flash-message updated', listener);
  jest.useRealTimers();
});

test('a message goes after its time, unless another one has taken its place', () => {
  setFlashMessage('First', 1000);
  setFlashMessage('Second', 2000, { makeGreen: true });
  expect(listener).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1500);
  expect(listener).toHaveBeenCalled();
  expect([gState.flashMessage, gState.flashMessageIsGreen]).toEqual(['Second', true]);
  jest.advanceTimersByTime(600);
  expect(gState.flashMessage).toBe('');
});

test('a message without a time stays until it is closed; clearing nothing announces nothing', () => {
  setFlashMessage('Stays');
  jest.advanceTimersByTime(60_000);
  expect(gState.flashMessage).toBe('Stays');
  closeFlashMessage();
  listener.mockClear();
  setFlashMessage(null);
  jest.runAllTimers();
  expect(listener).not.toHaveBeenCalled();
});

test('long texts get more room', () => {
  expect(shouldUseTallFlashMessageMode('x'.repeat(219))).toBe(false);
  expect(shouldUseTallFlashMessageMode('x'.repeat(220))).toBe(true);
  expect(shouldUseTallFlashMessageMode('1\n2\n3\n4\n5')).toBe(false);
  expect(shouldUseTallFlashMessageMode('1\n2\n3\n4\n5\n6')).toBe(true);
});
