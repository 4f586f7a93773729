import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as clipboard from '@/platform/outside/clipboard';
import { gState } from '@/state/core/gState';
import type { LogPageEntry } from '@/state/core/logToLogPage';
import { LoggingLogBrowser } from './LoggingLogBrowser';

const when = new Date();
const logs: LogPageEntry[] = [
  { categoryLevels: ['Init', 'start'], when },
  { categoryLevels: ['report', 'HomePage'], comment: 'a failure', params: { 'x-auth': 'secret' }, when },
  { categoryLevels: ['report', 'LessonPage'], when },
  { categoryLevels: ['Init'], when },
];

const press = (text: string) => fireEvent.press(screen.getAllByText(text)[0]!);
const getChips = () => screen.queryAllByText(/^(All|Init|start|report|HomePage|LessonPage)$/).length;
const getCount = () => screen.getByText(/^\d+ events?$/).props.children;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('changing the filter of a level resets those below', () => {
  render(<LoggingLogBrowser logs={logs} />);
  expect(getCount()).toBe('4 events');
  press('report');
  press('LessonPage');
  expect(getCount()).toBe('1 event');
  press('Init');
  expect(getCount()).toBe('2 events');
  // A single option looks selected, but only filters after a press
  press('start');
  expect(getCount()).toBe('1 event');
  press('All');
  expect(getCount()).toBe('4 events');
});

test('an empty log has no filters, and strange values in entries can be shown', () => {
  const cyclic: LogPageEntry = { categoryLevels: [], params: {} };
  cyclic.params!.self = cyclic;
  const { rerender } = render(<LoggingLogBrowser logs={[]} />);
  expect([getChips(), getCount()]).toEqual([0, '0 events']);
  rerender(<LoggingLogBrowser logs={[cyclic]} />);
  press('—');
  expect(screen.getByText(/"self"/)).toBeTruthy();
});

test('the filtered entries can be copied, without secrets', async () => {
  const copy = jest.spyOn(clipboard, 'copyTextToClipboard').mockResolvedValue(true);
  render(<LoggingLogBrowser logs={logs} />);
  press('report');
  await act(async () => press('⧉'));
  const text = copy.mock.calls[0]![0];
  expect(text).not.toContain('secret');
  expect(JSON.parse(text)).toMatchObject({
    filters: [{ level: 0, value: 'report' }],
    eventCount: 2,
    events: [{ comment: 'a failure', when: when.toISOString() }, {}],
  });
  expect([gState.flashMessage, screen.queryByText('Copied') !== null]).toEqual([
    'Copied log events to clipboard',
    true,
  ]);
  act(() => void jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Copied')).toBeNull();
});
