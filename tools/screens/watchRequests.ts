import type { Page, Request } from 'playwright-core';

/** Signs that nobody has seen yet are drawn first. */
const longestLoadMs = 5000;

/** What it gives waits until everything has come, and what came has come to rest. */
export function watchRequests(page: Page, waitForRest: () => Promise<void>): () => Promise<void> {
  const requests = new Set<Request>();
  page.on('request', (request) => requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
  return async () => {
    const endMs = Date.now() + longestLoadMs;
    do await waitForRest();
    while (requests.size > 0 && Date.now() < endMs);
  };
}
