import type { Sizing } from '@/components/signBox/BoxProps';
import type { FramingRecord } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getVideoIdCategory } from '@/state/signs/getVideoIdCategory';

/** Single-letter keys of the numbers in the course. */
const storedKeys = { offTop: 'a', offBottom: 'b', width: 'c', leftSkew: 'd' } as const;

/** Returns how a recording is cropped: by a developer's test value, its own, its signer's, or the default. */
export function getSizingParam(
  name: keyof Sizing,
  videoId: string,
  defaultOnly?: boolean,
): number | undefined {
  if (!videoId) throw new Error('09831d5696');
  const sizings: Record<string, FramingRecord | undefined> = getContentData().videoIdSizings ?? {};
  const key = storedKeys[name];
  if (defaultOnly) return sizings['(default)']?.[key];
  for (const table of [globalThis.sizingVideoId, globalThis.sizingDefault]) {
    const value = table?.[videoId]?.[`${name} (sizing-param)`];
    if (typeof value === 'number') return value;
  }
  for (const entry of [videoId, getVideoIdCategory(videoId, true), '(default)']) {
    const value = entry && Object.hasOwn(sizings, entry) ? sizings[entry]?.[key] : undefined;
    if (value !== undefined) return value;
  }
  return undefined;
}
