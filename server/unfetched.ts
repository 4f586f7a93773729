import type { ServerResponse } from 'node:http';
import { CountBySender } from './CountBySender';

const MEGABYTE = 1024 * 1024;
/** Above it no further answer is made: for a sender, and for all who have one to fetch. */
const maxBytes = { ofSender: 32 * MEGABYTE, ofAll: 128 * MEGABYTE };

/** Answers that lie ready. Who asks and doesn't read could fill the memory with them. */
const unfetched = new CountBySender();

export function countUntilFetched(response: ServerResponse, sender: string, bytes: number): void {
  if (response.destroyed) return;
  unfetched.add(sender, bytes);
  response.once('close', () => unfetched.add(sender, -bytes));
}

export function getIfFetchingEnough(sender: string): boolean {
  const bytes = unfetched.of(sender);
  return bytes === 0 || (bytes <= maxBytes.ofSender && unfetched.ofAll <= maxBytes.ofAll);
}
