import { createHash } from 'node:crypto';

/** In this form secrets are stored. */
export function hashOf(secret: string): string {
  return createHash('sha256').update(secret).digest('hex');
}
