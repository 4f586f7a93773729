import { createFairShares } from './fairShares';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('whoever keeps the server busy leaves others their time after each request, also when many come in one go', async () => {
  let busyMs = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now() + busyMs);
  const takeTurn = createFairShares();
  const answered: string[] = [];
  const send = (sender: string, ms: number) =>
    takeTurn(sender, () => {
      busyMs += ms;
      answered.push(sender);
    });
  for (const _request of [1, 2, 3]) void send('greedy', 1000);
  for (const _request of [1, 2, 3]) setTimeout(send, 1000, 'modest', 10);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(answered).toEqual(['greedy', 'modest', 'modest', 'modest', 'greedy', 'greedy']);
});
