import { build } from '@/platform/device/build';
import type { VideoHandle } from '@/platform/video/Video';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { getLU, resetLanguageUnits } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { addNotifyHook, removeNotifyHook } from '@/state/core/notify';
import type { Topic } from '@/state/core/topics';
import { AssetDownloadState } from '@/state/signs/files/AssetDownloadState';
import { getSignPlaybackErrorContext } from './getSignPlaybackErrorContext';
import { getSignState } from './getSignState';
import { SignState, type SignStateParams } from './SignState';

const topics: string[] = [];
const remember = (topic: Topic) => void topics.push(topic);
let videoId: string;

function create(params: Partial<SignStateParams> = {}): SignState {
  const state = new SignState({
    videoId,
    lu: getLU('Hello')!,
    playOnce: true,
    dontAutoplay: false,
    ...params,
  });
  state.setForceUpdateFunction(() => {});
  return state;
}

function takeTopics(): string[] {
  return topics.splice(0).map((topic) => topic.replace(`Sign ${videoId} `, ''));
}

beforeAll(() => {
  gState.contentData = getFixtureCourse();
  resetLanguageUnits();
  videoId = getLU('Hello')!.getVideoId()!;
});
beforeEach(() => {
  jest.useFakeTimers();
  globalThis.report = jest.fn(async () => {});
  addNotifyHook(remember);
  gState.assetDownloadStateObjects['SIGN-MP4-VIDEO'] = {};
});
afterEach(() => {
  removeNotifyHook(remember);
  topics.length = 0;
  build.isWeb = false;
  build.isAndroid = true;
  gState.speedButtonIsSelected = false;
  jest.useRealTimers();
});

test.each([
  ['paused, also with the turtle', { dontAutoplay: true }, true, 0],
  ['normal', {}, false, 1],
  ['with a speed of its own', { videoSpeedMax: 0.7 }, false, 0.7],
  ['the turtle wins over it', { videoSpeedMax: 0.7 }, true, 0.4],
])('speed: %s', (_, params, isTurtleOn, speed) => {
  gState.speedButtonIsSelected = isTurtleOn;
  expect(create(params).getVideoSpeed()).toBe(speed);
});

test('a sign plays once, is paused and resumed, and restarts after its end', () => {
  const state = create();
  state.onLoad();
  state.onProgress({ currentTime: 0.01 });
  expect(state.getIfPlaying()).toBe(false);
  state.onProgress({ currentTime: 0.1 });
  state.onProgress({ currentTime: 0.2 });
  expect(takeTopics()).toEqual(['started playing']);
  state.signWasPressed();
  state.signWasPressed();
  expect(takeTopics()).toEqual(['paused', 'started playing']);
  state.onEnded();
  expect(takeTopics()).toEqual(['finished playing', 'ended']);
  expect([state.getIfFinished(), state.getIfPaused(), state.getNumberOfReplays()]).toEqual([true, true, 0]);
  state.signWasPressed();
  expect(takeTopics()).toEqual(['is no longer finished', 'started playing']);
  expect([state.getIfFinished(), state.getIfPlaying(), state.getNumberOfReplays()]).toEqual([false, true, 1]);
  state.notifyOfUnmount();
  state.signWasPressed();
  expect(takeTopics()).toEqual([]);
});

test('a sign that waits for a press remembers who started it', () => {
  const state = create({ dontAutoplay: true });
  state.signWasPressed();
  expect([state.getIfHasClickedToPlay(), state.getIfPlaying()]).toEqual([true, true]);
  state.signWasPressed();
  expect([state.getIfHasClickedToPlay(), state.getIfPaused()]).toEqual([false, true]);
});

test('a press on a sign that has not come yet asks its player for it again', () => {
  const player = { playbackRate: 1, play: jest.fn() };
  const state = create();
  state.setVideoRef(player as unknown as VideoHandle);
  state.signWasPressed();
  expect(player.play).toHaveBeenCalledTimes(1);
});

test('on Android a downloaded sign starts nearly paused until it surely plays, also in a replay', () => {
  const record = new AssetDownloadState({ msDownload: 1, safeFilename: true });
  gState.assetDownloadStateObjects['SIGN-MP4-VIDEO']![videoId] = record;
  const state = create();
  for (const round of ['first', 'replay']) {
    expect([round, state.playSlowDueToInit]).toEqual([round, true]);
    if (round === 'first') expect(state.getVideoSpeed()).toBe(0.0001);
    takeTopics();
    state.onLoad();
    jest.advanceTimersByTime(999);
    expect(state.getIfSlowDueToInit()).toBe(true);
    jest.advanceTimersByTime(1);
    expect(takeTopics()).toEqual(['playSlowDueToInit-bool changed']);
    state.onProgress({ currentTime: 0.1 });
    state.onEnded();
  }
});

describe('in a browser', () => {
  const createPlayer = (play: () => Promise<void>) =>
    ({ playbackRate: 1, play: jest.fn(play), pause: jest.fn() }) as unknown as VideoHandle;

  test('a start that the browser keeps refusing is reported, and retried until it works', async () => {
    build.isWeb = true;
    build.isAndroid = false;
    let isRefused = true;
    const player = createPlayer(async () => {
      if (isRefused) throw new Error('not now');
    });
    const state = create();
    state.setVideoRef(player);
    await jest.advanceTimersByTimeAsync(3100);
    expect(state.getIfPlaying()).toBe(false);
    expect(report).toHaveBeenCalledWith(
      expect.stringContaining(`!Vid np3 ${videoId} | ctx vid=`),
      expect.anything(),
    );
    isRefused = false;
    await jest.advanceTimersByTimeAsync(7000);
    expect(state.getIfPlaying()).toBe(true);
    expect(takeTopics()).toEqual(['started playing']);
  });

  test('a sign that may only start with a press says that it waits for one', async () => {
    build.isWeb = true;
    const refusal = Object.assign(new Error(), { name: 'NotAllowedError' });
    const player = createPlayer(async () => {
      if (player.play.mock.calls.length === 1) throw refusal;
    }) as VideoHandle & { play: jest.Mock };
    const state = create();
    state.setVideoRef(player);
    await jest.advanceTimersByTimeAsync(10_000);
    expect([state.getIfPaused(), player.play.mock.calls.length]).toEqual([true, 1]);
    state.signWasPressed();
    expect(state.getIfPlaying()).toBe(true);
    expect(report).not.toHaveBeenCalled();
  });

  test('a sign that left the screen is not started any more', async () => {
    build.isWeb = true;
    const player = createPlayer(() => Promise.reject(new Error('removed')));
    const state = create();
    state.setVideoRef(player);
    state.notifyOfUnmount();
    await jest.advanceTimersByTimeAsync(100_000);
    expect(player.play).toHaveBeenCalledTimes(1);
    expect(report).not.toHaveBeenCalled();
  });
});

test('the line for error reports', () => {
  const state = create();
  state.maxCurrentTimeSeen = 1.23456;
  expect(getSignPlaybackErrorContext(state)).toBe(
    `ctx vid=${videoId} src=u pre=0 mp4=n jpg=n lp=1 pl=0 hp=0 pa=0 un=0 sl=0 ifp=0 ifh=0 ld=0 ldf=0 pg=0 ne=0 wl=0 ` +
      'asf=n dtc=n dld=n lpf=n age=0s ec=0 pgc=0 maxT=1.235 vrf=0 pg1=n pgGap=n li=n mi=n',
  );
  expect(getSignPlaybackErrorContext(null)).toBe('ctx vid=n');
});

test('play states are found by their video', () => {
  expect(getSignState('no such video', true)).toBeUndefined();
  expect(() => getSignState('no such video')).toThrow('getSignState, !signState, no such video');
  expect(() => getSignState('')).toThrow('!videoId getSignState');
});
