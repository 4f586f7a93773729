import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';

const TIMEOUT_MS = 8000;

/**
 * Asks the server whether the email address has an account. Writes the answer to `gState.userSearches`, by the address
 * in lower case, then calls the listener of the address.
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
  // A log-out replaces the record. A late answer must not reach the new one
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
