import { getIfLooksLikeFingerspelling } from '@/state/content/glossRules';
import type { LanguageUnit } from '@/state/content/LanguageUnit';

/** Whether a word of the text, or of one of the texts of a sign, is spelled with the fingers: "My name is M-I-A." */
export function getIfLooksLikeFingerspellingContained(thing: string | LanguageUnit): boolean {
  if (typeof thing === 'string') {
    const words = thing.split(' ').map((word) => word.replace(/[!?,.]/g, ''));
    return words.some((word) => word !== '' && getIfLooksLikeFingerspelling(word));
  }
  if (thing?.objectType !== 'LanguageUnit') throw new Error('7f9abdd');
  return [thing.getTranslation(), thing.getId(), thing.getCustomGloss()].some(
    (text) => !!text && getIfLooksLikeFingerspellingContained(text),
  );
}
