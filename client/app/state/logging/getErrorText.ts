import { redactSecrets } from './redactSecrets';

/** Returns the message of an error. Accepts any value, because anything can be thrown. */
export function getErrorText(error: unknown): string {
  return error ? (error as Error).message || redactSecrets(error) : '';
}
