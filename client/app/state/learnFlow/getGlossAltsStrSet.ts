import type { GlossToken } from '@/state/content/contentRecords';
import { getContentData } from '@/state/content/getContentData';

let glossAlternatives: Set<GlossToken> | undefined;

/** Every sign that can stand in the place of others. */
export function getGlossAltsStrSet(): Set<GlossToken> {
  glossAlternatives ??= new Set((getContentData().glossAlts ?? []).flat());
  return glossAlternatives;
}

globalThis.getGlossAltsStrSet = getGlossAltsStrSet;
