import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';

// Adds a sign to the lists of downloaded ones, from which tasks prefer to take wrong answers.

export function addToDownloadedMP4sLuLists(lu: LanguageUnit | null | undefined): void {
  if (lu && !gState.lusWithDownloadedMP4s.includes(lu)) gState.lusWithDownloadedMP4s.push(lu);
}

export function addToDownloadedJPGsLuLists(lu: LanguageUnit | null | undefined): void {
  if (lu && !gState.lusWithDownloadedJPGs.includes(lu)) gState.lusWithDownloadedJPGs.push(lu);
}

export function removeFromDownloadedMP4sLuLists(lu: LanguageUnit | null | undefined): void {
  const index = lu ? gState.lusWithDownloadedMP4s.indexOf(lu) : -1;
  if (index >= 0) gState.lusWithDownloadedMP4s.splice(index, 1);
}
