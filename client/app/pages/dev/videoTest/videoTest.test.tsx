import { fireEvent, render, screen } from '@testing-library/react-native';
import { FileSystem } from '@/platform/storage/signFiles';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { getLU, resetLanguageUnits } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import type { StoredDownloadState } from '@/state/core/signAssetTypes';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { destroyAllDownloads } from './files/destroyAllDownloads';
import { listVideoFiles } from './files/listVideoFiles';
import { getRandomVideoIdByStatus, getVideoIdsByStatus } from './getVideoIdsByStatus';
import { SmallButton } from './SmallButton';

const video = 'SIGN-MP4-VIDEO';
const getId = (sign: string) => getLU(sign)!.getVideoId()!;
const setRecords = (records: Record<string, StoredDownloadState>) => {
  gState.assetDownloadStateObjects[video] = records;
};

beforeEach(() => {
  gState.contentData = getFixtureCourse();
  resetLanguageUnits();
  gState.luAssetLoadingDebug = undefined;
});

test('a download counts as one when its file has arrived, and as failed when it has ended without', () => {
  const [arrived, failed, running] = ['Hello', 'Tea', 'Friend'].map(getId) as [string, string, string];
  setRecords({
    [arrived]: { msDownload: 5, msLastPlayFail: 6 },
    [failed]: { downloadTryCount: 1 },
    [running]: { downloadTryCount: 1 },
  });
  const attempts = [{ status: 'active', luOrVideoId: running }];
  Object.assign(gState, { luAssetLoadingDebug: { attempts } });
  const ids = getVideoIdsByStatus();
  expect([ids.downloaded, ids.failed]).toEqual([[arrived], [failed]]);
  expect(ids.s3Only).toEqual(expect.arrayContaining([failed, running]));
  expect(getRandomVideoIdByStatus('downloaded')).toBe(arrived);
  expect(getRandomVideoIdByStatus('androidUnfit')).toBe(arrived.includes('[') ? arrived : undefined);
  setRecords({});
  expect(getRandomVideoIdByStatus('downloaded')).toBeUndefined();
});

test('only existing files are overwritten and counted', async () => {
  const [there, gone] = [getId('Hello'), getId('Tea')];
  expect((await listVideoFiles()).files).toBeUndefined();
  const file = FileSystem.fileFromPath(getFilePath(video, there)!)!;
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  file.write('a video');
  setRecords({ [there]: { msDownload: 5 }, [gone]: { msDownload: 5 }, '../outside': { msDownload: 5 } });
  expect(await destroyAllDownloads()).toBe(1);
  expect(file.size).toBeGreaterThan('a video'.length);
  expect((await listVideoFiles()).files).toEqual([decodeURIComponent(file.name)]);
  expect(gState.assetDownloadStateObjects[video]![there]).toMatchObject({
    msDownload: 5,
    fileDestroyedOnPurpuse: true,
  });
  file.delete();
});

test('a press on a small button is recorded, and one that leads nowhere is a mistake', () => {
  const press = jest.fn();
  render(<SmallButton text="Download video" onPress={press} />);
  gState.activePage = 'VideoTestPage';
  fireEvent.press(screen.getByText('Download video'));
  expect(press).toHaveBeenCalledTimes(1);
  expect(gState.buttonPressHistory.at(-1)).toBe('SB-Download video <VideoTestPage>');
  screen.rerender(<SmallButton text="Nowhere" />);
  expect(() => gState.clickables['SmallButton Nowhere']!()).toThrow('7dd7ff6b8d, Nowhere');
});
