import type { GlossToken } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';

let glossAlternatives: Set<GlossToken> | undefined;

/** Every sign that can stand in the place of others. */
export function getGlossAltsStrSet(): Set<GlossToken> {
  glossAlternatives ??= new Set((getContentData().glossAlts ?? []).flat());
  return glossAlternatives;
}

globalThis.getGlossAltsStrSet = getGlossAltsStrSet;
