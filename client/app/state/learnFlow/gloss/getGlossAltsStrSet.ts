import type { GlossToken } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';

let glossAlternatives: Set<GlossToken> | undefined;

/** Returns every sign that has wrong answers for gloss tasks. */
export function getGlossAltsStrSet(): Set<GlossToken> {
  glossAlternatives ??= new Set((getContentData().glossAlts ?? []).flat());
  return glossAlternatives;
}

globalThis.getGlossAltsStrSet = getGlossAltsStrSet;
