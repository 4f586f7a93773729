import { getFilePath } from '@/state/signs/files/getFilePath';
import { getFileURL } from '@/state/signs/files/getFileURL';

/** A way to pass a video to the player. */
export type UriTest =
  | { label: string; type: 'box'; disableSlowInit?: boolean }
  | ({ label: string; type: 'raw' | 'rawWithProps'; uri: string } & RawTestFlags);

/** Props of a sign box to add to the plain player. */
export interface RawTestFlags {
  addRate?: boolean;
  addPoster?: boolean;
  addDisableFocus?: boolean;
  addSignStateCallbacks?: boolean;
}

export function buildTests(videoId: string): UriTest[] {
  const path = getFilePath('SIGN-MP4-VIDEO', videoId);
  const url = getFileURL('SIGN-MP4-VIDEO', videoId);
  return [
    { label: 'sign box', type: 'box' },
    { label: 'sign box noSlowInit', type: 'box', disableSlowInit: true },
    ...(path ? buildFileTests(path) : []),
    ...(url ? [{ label: 'S3 URL', type: 'raw' as const, uri: url }] : []),
  ];
}

function buildFileTests(uri: string): UriTest[] {
  const type = 'rawWithProps';
  const asInBox = { addRate: true, addPoster: true, addDisableFocus: true };
  const tests: UriTest[] = [
    { label: 'raw minimal', type: 'raw', uri },
    { label: 'raw+rate', type, uri, addRate: true },
    { label: 'raw+rate+poster', type, uri, addRate: true, addPoster: true },
    { label: 'raw+rate+poster+focus', type, uri, ...asInBox },
    { label: 'raw+all callbacks', type, uri, ...asInBox, addSignStateCallbacks: true },
  ];
  const startOfName = uri.lastIndexOf('/') + 1;
  if (startOfName > 0) {
    const encoded = uri.slice(0, startOfName) + encodeURIComponent(uri.slice(startOfName));
    tests.push({ label: 'encoded file name', type: 'raw', uri: encoded });
  }
  if (uri.startsWith('file:///')) {
    tests.push({ label: 'bare path (no file://)', type: 'raw', uri: uri.slice('file://'.length) });
  }
  return tests;
}
