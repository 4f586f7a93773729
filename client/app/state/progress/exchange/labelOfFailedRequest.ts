import { HttpError } from '@/platform/outside/http';

/** Names the operation, the status of the reply and the address. */
export function labelOfFailedRequest(operation: string, url: string, error: unknown): string {
  return `${operation} | ${error instanceof HttpError ? error.status : undefined} ${url}`;
}
