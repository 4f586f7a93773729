import type { Page, Request } from 'playwright-core';

/** Signs that were never shown have to be drawn first. */
const longestLoadMs = 30_000;

/** Returns a function that waits until all requests have ended and the screen is still. */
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
