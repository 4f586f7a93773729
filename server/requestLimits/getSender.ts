import type { IncomingMessage } from 'node:http';

/**
 * Returns the IP address of the client. X-Forwarded-For counts only if a proxy on this machine has sent it: others
 * could forge it. Of an IPv6 address only the first half counts, which all addresses of a household or server share.
 */
export function getSender({ headers, socket }: Pick<IncomingMessage, 'headers' | 'socket'>): string {
  const peer = toPlain(socket.remoteAddress ?? '');
  const passedOnFor = String(headers['x-forwarded-for'] ?? '')
    .split(',')
    .at(-1)!
    .trim();
  const isProxy = passedOnFor && (peer === '::1' || peer.startsWith('127.'));
  const address = isProxy ? toPlain(passedOnFor) : peer;
  return address.includes(':') ? address.split('::')[0]!.split(':').slice(0, 4).join(':') : address;
}

/** Removes the IPv6 prefix from a mapped IPv4 address. */
const toPlain = (address: string) => address.replace(/^::ffff:/i, '');
