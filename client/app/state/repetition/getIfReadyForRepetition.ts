import { getLUHs } from '@/state/progress/getLUH';

const SIGNS_TO_UNLOCK = 10;

/** Returns whether the learner knows enough signs for practice. Sentences don't count. */
export function getIfReadyForRepetition(): boolean {
  let count = 0;
  for (const luh of getLUHs()) {
    const lu = luh.getLU();
    if (lu && !lu.getIfSentence()) count++;
    if (count === SIGNS_TO_UNLOCK) return true;
  }
  return false;
}
