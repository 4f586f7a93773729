import type { StoredDownloadState } from '@/state/core/signAssetTypes';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

interface Filter {
  label: string;
  test: (record: StoredDownloadState) => boolean;
}

const getAge = ({ msDownload }: StoredDownloadState) => (msDownload ? Date.now() - msDownload : Number.NaN);
const isOlderThan = (ms: number) => (record: StoredDownloadState) => getAge(record) > ms;

/** Filters for the download records of sign videos. */
export const downloadFilters = {
  last10Min: { label: 'Downloaded < 10 min ago', test: (record) => getAge(record) < 10 * MINUTE },
  olderThan1Hour: { label: 'Downloaded > 1 hour ago', test: isOlderThan(HOUR) },
  olderThan12Hours: { label: 'Downloaded >12 hours ago', test: isOlderThan(12 * HOUR) },
  olderThan24Hours: { label: 'Downloaded >24 hours ago', test: isOlderThan(24 * HOUR) },
  hasPlayFails: { label: 'Has play fails', test: ({ msLastPlayFail }) => !!msLastPlayFail },
  androidSafeTrue: { label: 'safeFilename=true', test: ({ safeFilename }) => safeFilename === true },
  androidSafeFalse: { label: 'safeFilename=false', test: ({ safeFilename }) => safeFilename === false },
} satisfies Record<string, Filter>;

export type DownloadFilter = keyof typeof downloadFilters;
