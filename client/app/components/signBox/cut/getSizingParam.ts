import type { Sizing } from '@/components/signBox/BoxProps';
import type { FramingRecord } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import { getVideoIdCategory } from '@/state/signs/getVideoIdCategory';

/** The content keeps the numbers under single letters. */
const storedKeys = { offTop: 'a', offBottom: 'b', width: 'c', leftSkew: 'd' } as const;

/**
 * How a recording is cut: as a developer has set it by hand, or as its own entry says, or that of the signer and her
 * clothes, or the general one.
 */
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
