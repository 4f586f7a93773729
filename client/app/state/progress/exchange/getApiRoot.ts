import { getServerRoot } from '@/state/core/serverRoot';

/** Below it lie the requests for the learner's own records. */
export function getApiRoot(): string {
  return `${getServerRoot()}/api/mobile`;
}
