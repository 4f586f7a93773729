import type { IncomingMessage } from 'node:http';

/**
 * The network address that a request comes from. A proxy on this machine says whose request it passes on; from elsewhere,
 * such a word could be a lie. One household or server has many IPv6 addresses, which share their first half.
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

/** An IPv4 address can be written as an IPv6 one. */
const toPlain = (address: string) => address.replace(/^::ffff:/i, '');
