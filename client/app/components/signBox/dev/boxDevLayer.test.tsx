import { act, render, screen } from '@testing-library/react-native';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { getLU } from '@/state/content/languageUnits';
import { gState, State } from '@/state/core/gState';
import { getStats, resetStats, trackMount, trackUnmount } from '@/state/signs/playing/videoPlayerStats';
import type { SignLayerProps } from '../BoxProps';
import { BoxDevLayer } from './BoxDevLayer';
import { checkLocalFile } from './checkLocalFile';

const documentDirectory = 'file:///documents/';
const path = `${documentDirectory}signs/a,b.mp4`;
const directoryFromPath = () => ({ list: () => [{ name: 'a%2Cb.mp4' }] }) as never;
const getInfoAsync = async () => ({ exists: false });
const failing = () => {
  throw new Error('broken');
};

test.each([
  ['', {}, null, null, ['no path provided']],
  [
    path,
    { fileFromPath: () => ({ exists: false }) as never },
    false,
    'fileFromPath',
    ['fileFromPath → false'],
  ],
  [
    path,
    { documentDirectory, getInfoAsync, directoryFromPath },
    true,
    'dirList-encoded',
    ['fileFromPath → not available', 'getInfoAsync(raw) → false', "dirList → found encoded 'a%2Cb.mp4'"],
  ],
  [
    path,
    { documentDirectory, fileFromPath: failing, readDirectoryAsync: async () => ['a,b.mp4'] },
    true,
    'readDirAsync',
    ['fileFromPath → threw: broken', 'getInfoAsync → not available', "readDirAsync → found 'a,b.mp4'"],
  ],
])('a file is searched with every file API: %s', async (wanted, files, found, method, details) => {
  expect(await checkLocalFile(wanted, files)).toMatchObject({ found, method, details });
});

describe('on a sign', () => {
  const videoId = 'V_Milk';
  const drawLayer = () =>
    render(<BoxDevLayer {...({ videoId, languageUnit: getLU('Milk') } as SignLayerProps)} />);

  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(console, 'log').mockImplementation();
    Object.assign(gState, new State(), { contentData: getFixtureCourse() });
    resetStats();
  });

  test('it shows the state of the player, with one timer for any number of renders', () => {
    trackMount('VideoLib', videoId);
    const { rerender } = drawLayer();
    expect(screen.getByText(/this vid: m1 u0 r0 .*all: m1 u0 r0$/)).toBeTruthy();
    const props = { videoId, languageUnit: getLU('Milk') } as SignLayerProps;
    for (let count = 0; count < 5; count++) rerender(<BoxDevLayer {...props} />);
    expect(jest.getTimerCount()).toBe(1);
    jest.advanceTimersByTime(460);
    trackUnmount('VideoLib', videoId);
    act(() => void jest.advanceTimersByTime(300));
    expect(screen.getByText(/u1 r0 \(last alive 0\.5s\)/)).toBeTruthy();
    expect(getStats('VideoLib', 'another')).toBeNull();
  });
});
