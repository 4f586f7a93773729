import { getLUHs } from '@/state/progress/getLUH';

/** In lessons and practice. Sentences are made of signs, and are none. */
export function getNumberOfSignsMet(): number {
  return getLUHs().filter((luh) => !luh.getLU()?.getIfSentence()).length;
}
