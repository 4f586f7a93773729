import { act, render } from '@testing-library/react-native';
import { createVideoPlayer } from 'expo-video';
import { createRef } from 'react';
import type { VideoHandle, VideoProps } from './Video';

// The device's own component, with a player that does what the test tells it
const { Video } = jest.requireActual<typeof import('./Video')>('./Video.tsx');

jest.mock('expo-video', () => ({ VideoView: 'VideoView', createVideoPlayer: jest.fn() }));
jest.mock('expo-image', () => ({ Image: 'Image' }));

class FakePlayer {
  status = 'loading';
  playing = false;
  playbackRate = 1;
  currentTime = 0;
  listeners: Record<string, (event: object) => void> = {};
  release = jest.fn();
  endReplace = () => {};
  replaceAsync = jest.fn(
    () =>
      new Promise<void>((end) => {
        this.endReplace = end;
      }),
  );
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
  addListener(name: string, listener: (event: object) => void) {
    this.listeners[name] = listener;
    return { remove: () => delete this.listeners[name] };
  }
  tell(name: string, event: { status?: string; currentTime?: number } = {}) {
    this.status = event.status ?? this.status;
    act(() => this.listeners[name]?.(event));
  }
}

let player: FakePlayer;

beforeEach(() => {
  jest.useFakeTimers();
  player = new FakePlayer();
  jest.mocked(createVideoPlayer).mockReturnValue(player as never);
});
afterEach(() => jest.useRealTimers());

function show(props: VideoProps) {
  const ref = createRef<InstanceType<typeof Video>>();
  const screen = render(<Video ref={ref} {...props} />);
  const handle = ref.current as VideoHandle;
  const update = (next: VideoProps) => screen.rerender(<Video ref={ref} {...props} {...next} />);
  return {
    screen,
    handle,
    update,
    hasPoster: () => screen.UNSAFE_queryAllByType('Image' as never).length > 0,
  };
}

test('a picture covers the video until it has loaded, also after a change of the video', () => {
  const onProgress = jest.fn();
  const { hasPoster, update } = show({ source: { uri: 'a' }, poster: { source: 'still' }, onProgress });
  player.tell('timeUpdate', { currentTime: 0 });
  expect([hasPoster(), onProgress.mock.calls.length]).toEqual([true, 0]);
  player.tell('statusChange', { status: 'readyToPlay' });
  player.tell('timeUpdate', { currentTime: 0.1 });
  expect([hasPoster(), onProgress.mock.calls.length]).toEqual([false, 1]);
  update({ source: { uri: 'a' }, paused: true });
  expect([player.replaceAsync.mock.calls.length, player.playing]).toEqual([0, false]);
  update({ source: { uri: 'b' } });
  expect([hasPoster(), player.replaceAsync.mock.calls.length, player.playing]).toEqual([true, 1, true]);
});

test('speeds that are none play at the normal one', () => {
  const { handle, update } = show({ source: 'a', rate: 0.0001 });
  expect(player.playbackRate).toBe(0.0001);
  update({ rate: 0 });
  expect(player.playbackRate).toBe(1);
  handle.playbackRate = -1;
  expect(handle.playbackRate).toBe(1);
});

test('the player is released when nobody uses it any more', async () => {
  const { screen, update } = show({ source: 'a' });
  update({ source: 'b' });
  screen.unmount();
  await jest.advanceTimersByTimeAsync(1000);
  expect(player.release).not.toHaveBeenCalled();
  player.endReplace();
  await jest.advanceTimersByTimeAsync(200);
  expect(player.release).toHaveBeenCalledTimes(1);
});

test('a video that failed comes when the connection is back', async () => {
  const onError = jest.fn();
  show({ source: 'a', onError });
  player.tell('statusChange', { status: 'error' });
  await jest.advanceTimersByTimeAsync(2000);
  expect(player.replaceAsync).toHaveBeenCalledTimes(1);
  player.tell('statusChange', { status: 'readyToPlay' });
  await jest.advanceTimersByTimeAsync(60_000);
  expect([player.replaceAsync.mock.calls.length, onError.mock.calls.length]).toEqual([1, 1]);
});

test('a long dialogue keeps few players: signs that have ended become pictures', async () => {
  const players = Array.from({ length: 7 }, () => new FakePlayer());
  for (const one of players) jest.mocked(createVideoPlayer).mockReturnValueOnce(one as never);
  const shown = players.map((one, index) => {
    const video = show({ source: `${index}`, poster: { source: 'still' } });
    one.tell('statusChange', { status: 'readyToPlay' });
    if (index !== 1) one.tell('playToEnd');
    return video;
  });
  await jest.advanceTimersByTimeAsync(200);
  const released = players.map(({ release }) => release.mock.calls.length);
  expect(released).toEqual([1, 0, 1, 0, 0, 0, 0]);
  expect(shown.map(({ hasPoster }) => hasPoster())).toEqual(released.map(Boolean));
});
