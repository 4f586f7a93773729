import { abParams } from '@/state/core/abParams';
import { getIfReadyForRepetition } from './getIfReadyForRepetition';
import { type PracticeModeKey, practiceModeTable } from './practiceModeTable';

export interface PracticeAvailability {
  isReady: boolean;
  visibleModeKeys: PracticeModeKey[];
}

const DEFAULT_DELAY_MS = 100;

let latest: PracticeAvailability | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

export function getVisibleModeKeys(
  keys = Object.keys(practiceModeTable) as PracticeModeKey[],
): PracticeModeKey[] {
  const { includeFingerspellingModes, includeAlphabetModes } = abParams.repetition;
  const isVisible: Partial<Record<PracticeModeKey, boolean>> = {
    fingerspellingChallenge: includeFingerspellingModes,
    alphabetPractice: includeAlphabetModes ?? includeFingerspellingModes,
  };
  return keys.filter((key) => isVisible[key] ?? true);
}

export function calculateAvailability(): PracticeAvailability {
  return { isReady: getIfReadyForRepetition(), visibleModeKeys: getVisibleModeKeys() };
}

/** Computes the availability after a delay, so that the practice page opens at once. */
export function precacheRepetitionAvailability(delayMs = DEFAULT_DELAY_MS): void {
  clearTimeout(timer);
  timer = setTimeout(() => {
    try {
      updateAvailability();
    } catch {
      // The practice page computes it again
    }
  }, delayMs);
}

export function updateAvailability(): PracticeAvailability {
  latest = calculateAvailability();
  return latest;
}

export function getPrecachedRepetitionAvailability(): PracticeAvailability | undefined {
  return latest;
}
