import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';

const TIMEOUT_MS = 8000;

/**
 * Finds out in the background whether there is an account for the address. The answer stands in `gState.userSearches`
 * under the address in lower case; then the listener of that address runs.
 */
export function searchForUser(typedEmail: string): void {
  if (!typedEmail) throw new Error('cfe90b9d9f');
  if (!gState.userSearches) throw new Error('7673b8dd65');
  const email = typedEmail.toLowerCase();
  const { initiated, found } = gState.userSearches;
  const isOnItsWay = initiated[email] && !getIfSearchHasEnded(email);
  if (!found[email] && !isOnItsWay) search(email);
}

export function getIfSearchHasEnded(email: string): boolean {
  const { found, notFound, failed } = gState.userSearches;
  return Boolean(found[email] || notFound[email] || failed[email]);
}

async function search(email: string): Promise<void> {
  // A log-out puts another record in place, which the answer must not reach
  const searches = gState.userSearches;
  searches.initiated[email] = true;
  delete searches.notFound[email];
  delete searches.failed[email];
  searches[await askWhetherAccountExists(email)][email] = true;
  searches.listener[email]?.();
}

async function askWhetherAccountExists(email: string): Promise<'found' | 'notFound' | 'failed'> {
  try {
    const url = `${getServerRoot()}/api/searchForUser`;
    const reply = await request(url, { method: 'POST', body: { email }, timeoutMs: TIMEOUT_MS });
    const answer = (reply as { foundUser?: unknown } | null)?.foundUser;
    return answer === 'YES' ? 'found' : answer === 'NO' ? 'notFound' : 'failed';
  } catch (error) {
    report('searchForUser', error);
    return 'failed';
  }
}
