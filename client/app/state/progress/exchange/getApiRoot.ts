import { getServerRoot } from '@/state/core/serverRoot';

/** Returns the root URL of requests for the learner's records. */
export function getApiRoot(): string {
  return `${getServerRoot()}/api/mobile`;
}
