import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { editionData } from '@/state/core/editionData';
import { settings } from '@/state/core/settings';
import { canGlossHaveHole, getGlossHoleTaskLuCandidatesAsSet } from './glossHoleCandidates';

// Rules for which signs and sentences the longer task types can be generated.

const languagesWithoutWordButtons = ['Italian_Sign_Language', 'French_Sign_Language', 'Indian_Sign_Language'];

export function canHaveGlossHole(lu: LanguageUnit): boolean {
  if (!getGlossHoleTaskLuCandidatesAsSet().has(lu) || !canGlossHaveHole(lu.getGloss())) return false;
  const glossLUs = lu.getGlossLUs();
  return !glossLUs || Object.keys(glossLUs).length > 2;
}

export function isAllowedLu_MULTI_MATCH_SIGNS_WITH_TRANSLATIONS(
  lu: LanguageUnit | null | undefined,
): boolean {
  const translation = lu?.getTranslation();
  if (!lu?.getVideoId() || !translation) return false;
  return translation.length <= taskLayoutParams.MULTI_MATCH_SIGNS_WITH_TRANSLATIONS.maxStringLength;
}

export function canHaveSignSequence(lu: LanguageUnit): boolean {
  const signLanguage: string = editionData.signLanguage;
  if (signLanguage === 'Italian_Sign_Language') return false;
  if (lu.getIfGlossButtonsManuallyApproved()) return true;
  if (signLanguage !== 'American_Sign_Language' || !lu.getIfSentence()) return false;
  const gloss = lu.getCustomGloss();
  if (!gloss || /[(,-]|point/.test(gloss)) return false;
  const signCount = gloss.split(' ').length;
  return signCount === 3 || signCount === 4;
}

export function canHaveWordButtons(lu: LanguageUnit): boolean {
  if (languagesWithoutWordButtons.includes(settings.signLanguage) || !lu.getIfSentence()) return false;
  const translation = lu.getTranslation();
  if (!translation || translation.length > 36 || /[(,]/.test(translation)) return false;
  return translation.split(' ').length < 6;
}
