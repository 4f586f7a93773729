import { getIfLooksLikeFingerspelling } from '@/state/content/glossRules';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLUHs } from '@/state/progress/getLUH';

/** In lessons and practice. */
export function getNumberOfSignsMet(): number {
  return getLUHs().filter((luh) => getIfSign(luh.getLU())).length;
}

/** Sentences are made of signs, and the names with which a lesson practises its letters are made of letters. */
function getIfSign(lu: LanguageUnit | null | undefined): boolean {
  if (!lu) return true;
  return !lu.getIfSentence() && (lu.isInAtLeastOneLesson() || !getIfLooksLikeFingerspelling(lu));
}
