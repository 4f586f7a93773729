import { getLUsAsArr } from '@/state/content/languageUnits';
import { lacksSign } from '../acting/lacksSign';

/** The words of the course that are spelled because nobody has described their signs, and where one finds them. */
export function findMissingSigns(): string[] {
  const missing = new Map<string, string>();
  for (const lu of getLUsAsArr()) {
    for (const videoId of lu.getVideoIds() ?? []) {
      const words = lu.getGloss(videoId)?.split(/[\s?!.,]+/) ?? [];
      for (const word of words) if (lacksSign(word)) missing.set(word, lu.getId());
    }
  }
  return [...missing].map(([word, id]) => `The course needs a sign for ${word}, as in "${id}"`);
}
