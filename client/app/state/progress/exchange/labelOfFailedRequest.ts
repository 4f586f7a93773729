import { HttpError } from '@/platform/outside/http';

/** Returns the operation, the status of the reply and the URL. */
export function labelOfFailedRequest(operation: string, url: string, error: unknown): string {
  return `${operation} | ${error instanceof HttpError ? error.status : undefined} ${url}`;
}
