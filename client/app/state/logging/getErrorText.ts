import { redactSecrets } from './redactSecrets';

/** What an error says, empty for none. Anything can be thrown. */
export function getErrorText(error: unknown): string {
  return error ? (error as Error).message || redactSecrets(error) : '';
}
