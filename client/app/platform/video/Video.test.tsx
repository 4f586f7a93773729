import { act, render } from '@testing-library/react-native';
import { createVideoPlayer } from 'expo-video';
import { createRef } from 'react';
import { changeAppState } from '@/platform/device/appState.node';
import type { VideoHandle, VideoProps, VideoSource } from './Video';

// The component for phones, with a simulated player
const { Video } = jest.requireActual<typeof import('./Video')>('./Video.tsx');

jest.mock('expo-video', () => ({ VideoView: 'VideoView', createVideoPlayer: jest.fn() }));
jest.mock('expo-image', () => ({ Image: 'Image' }));

/** Simulates the player of `expo-video` on Android, which sends time updates in every state. */
class AndroidPlayer {
  status = 'idle';
  keepScreenOnWhilePlaying = true;
  protected rate = 1;
  currentTime = 0;
  duration = 2;
  loop = false;
  playWhenReady = false;
  listeners: Record<string, (event: object) => void> = {};
  release = jest.fn();
  endReplace = () => {};
  replaceAsync = jest.fn(
    () =>
      new Promise<void>((end) => {
        this.endReplace = end;
      }),
  );

  get playbackRate() {
    return Math.fround(this.rate);
  }
  set playbackRate(rate: number) {
    this.rate = rate;
    this.takeRate();
  }
  protected takeRate() {}

  get playing() {
    return this.status === 'readyToPlay' && this.playWhenReady;
  }
  play() {
    this.playWhenReady = true;
  }
  pause() {
    this.playWhenReady = false;
  }
  replay() {
    this.currentTime = 0;
    this.tell('statusChange', { status: 'readyToPlay' });
    this.play();
  }
  set timeUpdateEventInterval(seconds: number) {
    setTimeout(() => this.tick(0));
    setInterval(() => this.tick(seconds), seconds * 1000);
  }
  private tick(seconds: number) {
    if (this.playing) this.move(seconds * this.playbackRate);
    this.tell('timeUpdate', { currentTime: this.currentTime });
  }
  private move(seconds: number) {
    this.currentTime += seconds;
    if (this.currentTime < this.duration) return;
    this.currentTime = this.loop ? 0 : this.duration;
    this.tell('playToEnd');
    if (!this.loop) this.tell('statusChange', { status: 'idle' });
  }
  load() {
    this.tell('statusChange', { status: 'readyToPlay' });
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

/** Simulates the player on iOS, which plays whenever its rate is set, even to the same value. */
class IosPlayer extends AndroidPlayer {
  protected override takeRate() {
    this.play();
  }
}

let player: AndroidPlayer;

beforeEach(() => {
  jest.useFakeTimers();
  player = new AndroidPlayer();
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
  const { hasPoster, update } = show({ source: { uri: 'a' }, poster: { source: 'still' } });
  expect(hasPoster()).toBe(true);
  player.load();
  expect(hasPoster()).toBe(false);
  update({ source: { uri: 'a' }, paused: true });
  expect([player.replaceAsync.mock.calls.length, player.playing]).toEqual([0, false]);
  update({ source: { uri: 'b' } });
  expect([hasPoster(), player.replaceAsync.mock.calls.length, player.playing]).toEqual([true, 1, true]);
});

test('only a video that moves makes progress', () => {
  const onProgress = jest.fn();
  const { handle, update } = show({ source: 'a', onProgress });
  const countProgress = () => {
    onProgress.mockClear();
    jest.advanceTimersByTime(500);
    return onProgress.mock.calls.length;
  };
  expect(countProgress()).toBe(0);
  player.load();
  expect(countProgress()).toBe(5);
  player.tell('statusChange', { status: 'loading' });
  expect(countProgress()).toBe(0);
  player.load();
  update({ paused: true });
  expect(countProgress()).toBe(0);
  update({ paused: false });
  jest.advanceTimersByTime(2000);
  expect([handle.ended, countProgress()]).toEqual([true, 0]);
});

test('videos go on when the learner comes back from another app, as far as they did before', () => {
  const { update } = show({ source: 'a' });
  player.load();
  const leaveAndComeBack = () => {
    player.pause();
    act(() => changeAppState('background'));
    expect(player.playing).toBe(false);
    act(() => changeAppState('active'));
    return player.playing;
  };
  expect(leaveAndComeBack()).toBe(true);
  update({ paused: true });
  expect(leaveAndComeBack()).toBe(false);
  update({ paused: false });
  jest.advanceTimersByTime(3000);
  expect(leaveAndComeBack()).toBe(false);
});

test('a streamed video is fetched once, however often it is shown', () => {
  const getPlayerSource = (source: VideoSource) => {
    show({ source });
    return jest.mocked(createVideoPlayer).mock.lastCall![0];
  };
  const uri = 'https://example.org/sign.mp4';
  expect(getPlayerSource({ uri })).toEqual({ uri, useCaching: true });
  expect(getPlayerSource('file:///sign.mp4')).toEqual({ uri: 'file:///sign.mp4', useCaching: false });
  expect(getPlayerSource(7)).toBe(7);
});

test('invalid speeds count as the normal one', () => {
  const { handle, update } = show({ source: 'a', rate: 0.0001 });
  expect(player.playbackRate).toBeCloseTo(0.0001, 9);
  update({ rate: 0 });
  expect(player.playbackRate).toBe(1);
  handle.playbackRate = -1;
  expect(handle.playbackRate).toBe(1);
});

test('a paused video stays paused when its speed changes', () => {
  player = new IosPlayer();
  jest.mocked(createVideoPlayer).mockReturnValue(player as never);
  const { handle, update } = show({ source: 'a', paused: true, rate: 0.9 });
  player.load();
  handle.playbackRate = 0.5;
  expect(player.playing).toBe(false);
  update({ paused: false, rate: 0.9 });
  jest.advanceTimersByTime(3000);
  const play = jest.spyOn(player, 'play');
  update({ paused: false, rate: 0.9 });
  expect([handle.ended, play.mock.calls.length]).toEqual([true, 0]);
});

test('only a long video keeps the screen on', () => {
  show({ source: 'a' });
  expect(player.keepScreenOnWhilePlaying).toBe(false);
  player.keepScreenOnWhilePlaying = true;
  show({ source: 'a', controls: true });
  expect(player.keepScreenOnWhilePlaying).toBe(true);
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

test('after a long time offline a video still loads by itself, and at once after a press or a return to the app', () => {
  const { handle, update } = show({ source: 'a' });
  const countAttempts = (act: () => void) => {
    player.tell('statusChange', { status: 'error' });
    player.replaceAsync.mockClear();
    act();
    return player.replaceAsync.mock.calls.length;
  };
  const attempts = Array.from({ length: 10 }, () => countAttempts(() => jest.advanceTimersByTime(40_000)));
  expect(new Set(attempts)).toEqual(new Set([1]));
  expect(countAttempts(() => handle.play())).toBe(1);
  expect(countAttempts(() => act(() => changeAppState('active')))).toBe(1);
  expect(countAttempts(() => update({ paused: true }))).toBe(0);
  expect(countAttempts(() => update({ paused: false }))).toBe(1);
});

test('a long dialogue keeps few players: signs that have ended become pictures', async () => {
  const players = Array.from({ length: 7 }, () => new AndroidPlayer());
  for (const one of players) jest.mocked(createVideoPlayer).mockReturnValueOnce(one as never);
  const shown = players.map((one, index) => {
    const video = show({ source: `${index}`, poster: { source: 'still' } });
    one.load();
    if (index === 1) video.update({ paused: true });
    jest.advanceTimersByTime(3000);
    return video;
  });
  const released = players.map(({ release }) => release.mock.calls.length);
  expect(released).toEqual([1, 0, 1, 0, 0, 0, 0]);
  expect(shown.map(({ hasPoster }) => hasPoster())).toEqual(released.map(Boolean));
});
