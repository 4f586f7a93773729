import { createHash } from 'node:crypto';

/** Returns the Content-Security-Policy of a page. Of scripts, it allows those of this server and those in the page's own text. */
export function getSecurityPolicy(html: string): string {
  const hashes = [...html.matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script!).digest('base64')}'`,
  );
  return [
    // Signs and outside services can have servers of their own
    'default-src * data: blob:',
    // Hook code is evaluated
    `script-src 'self' 'unsafe-eval' ${hashes.join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'none'",
    "frame-ancestors 'self'",
  ].join('; ');
}
