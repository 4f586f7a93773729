import type { LuId } from '@/state/content/data/contentRecords';
import { getLUsAsArr } from '@/state/content/languageUnits';
import { lacksSign } from '../acting/lacksSign';

/** The words of the course that are spelled because nobody has described their signs, each with something that uses it. */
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
