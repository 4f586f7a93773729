import { createHash } from 'node:crypto';

/** Hashes a secret for the database. */
export function hashOf(secret: string): string {
  return createHash('sha256').update(secret).digest('hex');
}
