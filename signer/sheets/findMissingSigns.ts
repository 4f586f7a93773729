import type { LuId } from '@/state/content/data/contentRecords';
import { getLUsAsArr } from '@/state/content/languageUnits';
import { lacksSign } from '../acting/lacksSign';

/** Returns the words that are fingerspelled because the lexicon lacks their signs, each with a sentence that uses it. */
export function findMissingSigns(): Map<string, LuId> {
  const missing = new Map<string, LuId>();
  for (const lu of getLUsAsArr()) {
    for (const videoId of lu.getVideoIds() ?? []) {
      const words = lu.getGloss(videoId)?.split(/[\s?!.,]+/) ?? [];
      for (const word of words) if (lacksSign(word)) missing.set(word, lu.getId());
    }
  }
  return missing;
}
